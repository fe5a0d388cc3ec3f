/*
 * Checks both directions: an address turned into a `File`, and data handed to the user as a
 * download.
 */
import { TestBed } from '@angular/core/testing';
import { DocumentService } from './document.service';
import { MyModule } from './my.module';

describe('DocumentService', () => {
  let documents: DocumentService;

  beforeEach(() => {
    TestBed.configureTestingModule({ imports: [MyModule.forRoot('https://api.test')] });
    documents = TestBed.inject(DocumentService);
  });

  afterEach(() => vi.restoreAllMocks());

  // Without a given type, the type counts only when a semicolon follows it in the address. The
  // second address has a comma there, so its type stays empty.
  it.each([
    ['data:image/png;base64,QUJD', undefined, 'image/png'],
    ['data:text/plain,ABC', undefined, ''],
    ['data:text/plain,ABC', 'text/csv', 'text/csv'],
  ])('reads %s as a file', async (url, mimeType, type) => {
    const file = await documents.urltoFile(url, 'a.png', mimeType);

    expect([file.name, file.type, await file.text()]).toEqual(['a.png', type, 'ABC']);
  });

  // A blob without a name keeps its type and becomes "untitled"; with a name, the file's own type
  // gives way.
  it.each([
    [new Blob(['x'], { type: 'application/pdf' }), undefined, 'untitled', 'application/pdf'],
    ['äöü', 'a.txt', 'a.txt', 'application/octet-stream'],
    [new File(['x'], 'b.xls', { type: 'text/plain' }), 'c.xls', 'c.xls', 'application/octet-stream'],
  ])('hands data over as a download', (data, filename, name, type) => {
    URL.createObjectURL = vi.fn(() => 'blob:x');
    // Keeps the click from starting a real download; the mock still records the link as its
    // `this`.
    const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();

    documents.saveFile(data, filename);

    const link = click.mock.contexts[0] as HTMLAnchorElement;
    expect([link.download, link.href]).toEqual([name, 'blob:x']);
    expect(vi.mocked(URL.createObjectURL).mock.calls[0][0]).toMatchObject({ type });
  });
});
