/*
 * Opens a document through the real `DocumentOpener` and Ionic's overlays, with only the HTTP
 * answer faked. `beforeEach` starts the download and stops with the request open, so each test
 * decides how it is answered and then waits for `opening`. The loading indicator is watched to see
 * whether a toast was already there when it went.
 */
import { HttpTestingController, TestRequest, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { MyModule } from '@lumra-app/providers';
import { DocumentOpener } from './document-opener.service';

describe('DocumentOpener', () => {
  let opening: Promise<void>;
  let request: TestRequest;
  /** What the user is told when the indicator goes. */
  let hinweis: Element | null;

  beforeEach(async () => {
    document.body.innerHTML = '<ion-app></ion-app>';
    TestBed.configureTestingModule({
      imports: [MyModule.forRoot('https://api.test')],
      providers: [provideIonicAngular(), provideHttpClientTesting()],
    });
    opening = TestBed.inject(DocumentOpener).open(
      '/api/bericht',
      'Bericht Tor 1/2.xls',
      'Bericht <b>1</b> wird geladen',
    );
    const http = TestBed.inject(HttpTestingController);
    // The request goes out only some time after `open` is called, hence the polling. The
    // assignment yields the whole array of matches, so its length is checked while `request` takes
    // the first.
    await expect.poll(() => ([request] = http.match('https://api.test/api/bericht'))).toHaveLength(1);
    const indicator = document.querySelector('ion-loading')!;
    // The tags must appear as plain text and not as markup.
    expect(indicator.querySelector('.loading-content')!.textContent).toBe('Bericht <b>1</b> wird geladen');
    const dismiss = indicator.dismiss.bind(indicator);
    // Looks for the toast at the very moment the indicator is dismissed: a failure has to be on
    // the screen before that.
    indicator.dismiss = () => {
      hinweis = document.querySelector('ion-toast');
      return dismiss();
    };
  });

  afterEach(async () => {
    // An indicator still in the page would be found by the next test in place of its own.
    await expect.poll(() => document.querySelector('ion-loading')).toBeNull();
    vi.restoreAllMocks();
  });

  it('shows the document under a name without folders', async () => {
    URL.createObjectURL = () => 'blob:x';
    const click = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();

    request.flush(new Blob(['x']));
    await opening;

    // The slash of `1/2` has become a hyphen.
    expect(click.mock.contexts[0]).toMatchObject({ download: 'Bericht Tor 1-2.xls' });
    expect(hinweis).toBeNull();
  });

  it.each([
    ['the download fails', () => request.flush(new Blob(), { status: 404, statusText: 'Not Found' })],
    ['there is no answer', () => request.flush(null, { status: 204, statusText: 'No Content' })],
    ['the answer is an empty file', () => request.flush(new Blob())],
  ])('says so when %s', async (_, answer) => {
    // An answer of 204 has a null body and the empty file a size of 0; both must end like the
    // failed download.
    answer();
    await opening;

    expect(hinweis).toMatchObject({ message: 'Die Datei konnte nicht geladen werden.' });
  });
});
