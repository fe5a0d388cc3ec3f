/*
 * Checks the three ways a document can take: through the cache to the phone's opener, into the
 * viewer's modal, or out as a download. The Capacitor plugins are mocked for all tests, while a
 * spy chooses the platform for one test; without it the browser's branches run.
 */
import { FileOpener } from '@capacitor-community/file-opener';
import { Capacitor } from '@capacitor/core';
import { Filesystem } from '@capacitor/filesystem';
import type { ModalController } from '@ionic/angular';
import { DocumentViewerComponent } from './document-viewer.component';
import { showPdf } from './show-pdf';

vi.mock('@capacitor/filesystem', () => ({ Directory: { Cache: 'CACHE' }, Filesystem: { writeFile: vi.fn() } }));
vi.mock('@capacitor-community/file-opener', () => ({ FileOpener: { open: vi.fn() } }));

describe('showPdf', () => {
  const modal = { present: vi.fn() };
  const modals = { create: vi.fn(async () => modal) };
  const show = (document: Blob, name: string) => showPdf(document, name, modals as unknown as ModalController);

  // The spy on the platform must go, or the browser tests would take the phone's branch.
  // `modals.create` is shared, and a later test expects no call of it.
  afterEach(() => {
    vi.restoreAllMocks();
    modals.create.mockClear();
  });

  // The second name splits into '..', '..', 'files', '.' and 'x.pdf', of which only 'files' and
  // 'x.pdf' stay.
  it.each([
    ['Bericht/Süd 1.pdf', 'dokumente/Bericht/Süd 1.pdf', 'application/pdf'],
    ['../../files/./x.pdf', 'dokumente/files/x.pdf', 'application/pdf'],
    ['Funk.xls', 'dokumente/Funk.xls', 'application/vnd.ms-excel'],
  ])('opens %s on a phone from its place in the cache', async (name, path, contentType) => {
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    vi.mocked(Filesystem.writeFile).mockResolvedValue({ uri: 'file:///cache/x' });

    // The blob claims Excel in each row: the ending .pdf wins over that, and only the last row
    // takes the blob's type.
    await show(new Blob(['ABC'], { type: 'application/vnd.ms-excel' }), name);

    // 'QUJD' is 'ABC' in base64, without the head of the data URL.
    expect(Filesystem.writeFile).toHaveBeenCalledWith({ path, data: 'QUJD', directory: 'CACHE', recursive: true });
    expect(FileOpener.open).toHaveBeenCalledWith({ filePath: 'file:///cache/x', contentType });
    expect(modals.create).not.toHaveBeenCalled();
  });

  it('opens the viewer in a browser', async () => {
    const file = new Blob(['%PDF-1.7']);

    await show(file, 'Plan.pdf');

    expect(modals.create).toHaveBeenCalledWith({
      component: DocumentViewerComponent,
      componentProps: { file, shareFileName: 'Plan.pdf', titel: 'Plan.pdf' },
      cssClass: 'ganz',
      htmlAttributes: { 'aria-label': 'Plan.pdf' },
    });
    expect(modal.present).toHaveBeenCalled();
  });

  it('downloads in a browser what is no PDF', async () => {
    URL.createObjectURL = () => 'blob:x';
    const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();

    await show(new Blob(['x']), 'Funk.xls');

    // The context of the call is the anchor that was clicked.
    expect(click.mock.contexts[0]).toMatchObject({ download: 'Funk.xls', href: 'blob:x' });
    expect(modals.create).not.toHaveBeenCalled();
  });
});
