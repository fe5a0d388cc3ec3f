/*
 * Runs the real UpdateService while the platform, the app info and the network are replaced, and
 * reads the result from the toasts in the document. Each test first sets the manifest that the
 * next fetch answers with, then calls checkUpdate and looks at the messages on the page. The
 * installed version is 1.9.0 throughout, so the manifest's version decides whether there is an
 * update. The version the user went to download lives in localStorage between the checks of one
 * test and is cleared after it.
 */
import { TestBed } from '@angular/core/testing';
import { App } from '@capacitor/app';
import { Browser } from '@capacitor/browser';
import { Capacitor } from '@capacitor/core';
import { provideIonicAngular } from '@ionic/angular/provide';
import { EnvironmentOptions } from '@lumra-app/env';
import { UpdateService } from './update-service';

// Vitest moves these mocks above the imports, so the service gets them as well. getInfo has no
// answer until beforeEach gives it one.
vi.mock('@capacitor/app', () => ({ App: { getInfo: vi.fn() } }));
vi.mock('@capacitor/browser', () => ({ Browser: { open: vi.fn(async () => undefined) } }));

describe('UpdateService', () => {
  let service: UpdateService;
  const fetchManifest = vi.fn();

  beforeEach(() => {
    // Ionic puts its toasts into ion-app. Replacing the body also removes toasts that an earlier
    // test left open.
    document.body.innerHTML = '<ion-app></ion-app>';
    vi.stubGlobal('fetch', fetchManifest);
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    vi.spyOn(Capacitor, 'getPlatform').mockReturnValue('ios');
    vi.mocked(App.getInfo).mockResolvedValue({ id: 'de.test.app', name: '', build: '', version: '1.9.0' });
    const appConfig = { downloadsBaseUrl: 'https://files.test/downloads' };
    TestBed.configureTestingModule({
      providers: [provideIonicAngular(), { provide: EnvironmentOptions, useValue: { appConfig } }],
    });
    service = TestBed.inject(UpdateService);
  });

  afterEach(() => {
    // A version kept from one test would silence the offer in a silent check of the next.
    localStorage.clear();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });

  // The body of a Response can be read once, and the mock hands out the same object each time, so
  // every check needs a new call of this.
  const answer = (manifest: unknown) => fetchManifest.mockResolvedValue(new Response(JSON.stringify(manifest)));
  const toasts = () => [...document.querySelectorAll('ion-toast')].map((toast) => toast.message);

  // 1.10.0 is newer than 1.9.0 because the parts compare as numbers, while 1.9.0-rc.1 comes before
  // 1.9.0. A newer version with the method "store" gives neither an offer nor the message that
  // there is none.
  it.each([
    [{ version: '1.10.0', method: 'download' }, true, ['Ein neues Update steht zum Download bereit.']],
    [{ version: '1.10.0', method: 'store' }, false, []],
    [{ version: '1.9.0', method: 'download' }, false, ['Kein Update verfügbar.']],
    [{ version: '1.9.0-rc.1', method: 'download' }, false, ['Kein Update verfügbar.']],
    [{ version: '1.9.0', method: 'download' }, true, []],
    [null, false, ['Kein Update verfügbar.']],
  ])('answers the manifest %j (silent: %s) with %j', async (manifest, silent, shown) => {
    answer(manifest);

    await service.checkUpdate(silent);

    expect(fetchManifest).toHaveBeenCalledWith('https://files.test/downloads/de.test.app/ios.json', {
      cache: 'no-cache',
    });
    expect(toasts()).toEqual(shown);
  });

  it('offers the download once at a time, opens the install page, and then waits for the next version', async () => {
    answer({ version: '2.0.0', method: 'download' });
    await service.checkUpdate(true);
    answer({ version: '2.0.0', method: 'download' });
    await service.checkUpdate(true);
    expect(toasts()).toHaveLength(1);

    const toast = document.querySelector('ion-toast')!;
    // The button sits in the toast's shadow root. Its handler stores 2.0.0 as downloaded before it
    // opens the page, which the checks below rely on.
    toast.shadowRoot!.querySelector('button')!.click();
    expect(Browser.open).toHaveBeenCalledWith({
      url: 'https://files.test/downloads/de.test.app/ios.install.html?install',
    });
    // The toast leaves the page some time after the click, hence the polling.
    await expect.poll(() => toasts()).toEqual([]);

    answer({ version: '2.0.0', method: 'download' });
    await service.checkUpdate(true);
    expect(toasts(), 'the user is at it').toEqual([]);
    answer({ version: '2.0.0', method: 'download' });
    await service.checkUpdate();
    expect(toasts(), 'the user asks for it').toHaveLength(1);
    // The open offer has to go first, or the count for 2.1.0 would include it.
    await document.querySelector('ion-toast')!.dismiss();

    // The stored 2.0.0 differs from 2.1.0, so even a silent check offers again.
    answer({ version: '2.1.0', method: 'download' });
    await service.checkUpdate(true);
    await expect.poll(toasts).toHaveLength(1);
  });

  it('says that a check has failed only to a user who asked for it', async () => {
    fetchManifest.mockRejectedValue(new TypeError('offline'));
    // A silent check passes the error on to its caller; the same failure without silence becomes a
    // toast and the promise resolves.
    await expect(service.checkUpdate(true)).rejects.toThrow();
    expect(toasts()).toEqual([]);
    await service.checkUpdate();
    expect(toasts()).toEqual(['Die Suche nach Updates hat nicht geklappt. Bitte prüfe die Verbindung.']);
  });

  it('asks for nothing in a browser', async () => {
    vi.mocked(Capacitor.isNativePlatform).mockReturnValue(false);
    // The mock is shared by the whole suite, so calls from earlier tests would otherwise count
    // here.
    fetchManifest.mockClear();

    await service.checkUpdate();

    expect(fetchManifest).not.toHaveBeenCalled();
    expect(toasts()).toEqual([]);
  });
});
