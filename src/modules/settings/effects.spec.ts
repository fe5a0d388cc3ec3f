/*
 * Runs the settings effects against a real store and the real pre-boot scripts, with HTTP requests
 * answered by hand and a map in place of the device database. A test sets a tenant, answers its
 * list, then answers the files that the effects ask for in response. What was requested, the class
 * of the body, the links in the head and the published pictures show the result. Local storage,
 * the map and the document are shared by all tests, so they are reset before each one.
 */
import { readFileSync } from 'node:fs';
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting, TestRequest } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Store, StoreModule } from '@ngrx/store';
import { firstValueFrom } from 'rxjs';
import { InitAppAction } from '@lumra-app/appstart/actions';
import { AuthLogoutErfolgreichAction } from '@lumra-app/auth';
import { MandantSetzenAction } from '@lumra-app/mandant/actions';
import { MandantFeature, reducers } from '@lumra-app/mandant/reducer';
import { ThemeRefreshAction } from './actions';
import { DeviceDatabase } from './device-database';
import { defaultSettings, ThemeList, ThemeSettings } from './model';
import { getTheme } from './reducer';
import { SettingsModule } from './settings.module';
import { SettingsProvider } from './settings.provider';
import {
  localstorageKeyAppId,
  localstorageKeyThemes,
  localstorageKeyThemeSettings,
  localstorageKeyThemesUserSettings,
} from './storage-keys';

const store = 'https://files.example/themes';

/** Has a logo and no other picture. */
function variant(value: string, more: Partial<ThemeSettings> = {}): ThemeSettings {
  // The effects skip a picture with an empty name, so each variant asks for its logo alone.
  const none = { loginBackground: '', updateBackground: '', logoHeaderSVG: '', loadingBackground: '' };
  return { ...defaultSettings, ...none, value, logoSVG: `${value}.svg`, ...more };
}

/**
 * Two sheets and two variants with one logo each make four downloads for a complete load.
 */
const list: ThemeList = { versionId: '1', files: ['a.css', 'b.css'], names: [variant('theme-a'), variant('theme-b')] };

describe('SettingsEffects', () => {
  let http: HttpTestingController;
  const database = new Map<string, unknown>();

  // A timer runs after the promise callbacks that are already queued, so short chains of storing
  // and dispatching are through by then.
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  const setTenant = (mandant_id: string | null) =>
    TestBed.inject(Store).dispatch(
      new MandantSetzenAction(mandant_id === null ? null : { mandant_id, beschreibung: '' }),
    );
  // `match` also takes the requests it finds out of the controller, so each can be answered once.
  // Cancelled ones are left out because flushing them would throw.
  const open = (part: string) => http.match(({ url }) => url.includes(part)).filter(({ cancelled }) => !cancelled);
  const linked = () => [...document.querySelectorAll('link')].map(({ id }) => id);

  // Gives the requests that were open at the call. Those that the answers bring about need another
  // call.
  async function answer(part: string, body: unknown): Promise<TestRequest[]> {
    const requests = open(part);
    requests.forEach((request) => request.flush(body as string));
    await settle();
    await settle();
    return requests;
  }

  /** Answers the list and every file that is then asked for, and gives the files. */
  async function load(tenant: string, themes = list): Promise<string[]> {
    await answer(`/${tenant}/2021/themes.json`, JSON.stringify(themes));
    // The list's own request has the same prefix but was matched a line earlier, so only files are
    // left here.
    const files = await answer(`/${tenant}/2021/`, new Blob(['x'], { type: 'text/css' }));
    return files.map(({ request }) => request.url.slice(`${store}/${tenant}/2021/`.length));
  }

  beforeEach(() => {
    localStorage.clear();
    database.clear();
    document.head.innerHTML = '';
    // This class must survive when a list names no variant; one of the cases below relies on it.
    document.body.className = 'theme-lumra-hell';
    URL.createObjectURL = vi.fn(() => 'blob:x');
    URL.revokeObjectURL = vi.fn();
    // Requests through `HttpClient` can be answered here; a direct `fetch` fails as it would
    // without a network.
    vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));
    // Swallows just the next call. Later ones, such as those in `settle`, reach the real timer.
    vi.spyOn(globalThis, 'setTimeout').mockReturnValueOnce(0 as never); // the loader's own would outlive the test
    // Called indirectly, `eval` runs in the global scope, which is where the effects look for
    // `themeloader` and `originMappingList`.
    for (const script of ['origin-mapping', 'theme-loader']) {
      (0, eval)(readFileSync(`src/assets/preboot/${script}.js`, 'utf8'));
    }
    TestBed.configureTestingModule({
      imports: [
        StoreModule.forRoot(),
        StoreModule.forFeature(MandantFeature, reducers),
        EffectsModule.forRoot(),
        SettingsModule.forRoot(store, '2021'),
      ],
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        {
          provide: DeviceDatabase,
          useValue: {
            // Keeps its content for a whole test, so setting a tenant a second time behaves like a
            // device that already holds files.
            get: async (key: string) => database.get(key),
            set: async (key: string, value: unknown) => void database.set(key, value),
            update: async (key: string, change: (value: unknown) => unknown) =>
              void database.set(key, change(database.get(key))),
          },
        },
      ],
    });
    http = TestBed.inject(HttpTestingController);
  });

  afterEach(() => vi.unstubAllGlobals());

  it('puts a new theme on the page and keeps its files, without asking for pictures that the list does not name', async () => {
    setTenant('t1');
    expect(await load('t1')).toEqual(['a.css', 'b.css', 'theme-a.svg', 'theme-b.svg']);

    expect(document.body.className).toBe('theme-a');
    // The links may come in later than `settle` waits, hence the polling.
    await expect.poll(() => linked()).toEqual(['t1::a.css', 't1::b.css']);
    expect(await firstValueFrom(TestBed.inject(SettingsProvider).getActiveTheme())).toEqual(variant('theme-a'));
    expect(await firstValueFrom(TestBed.inject(Store).select(getTheme))).toEqual(variant('theme-a'));
    expect(await firstValueFrom(TestBed.inject(SettingsProvider).getLogoSVGUnsafe())).toBe('blob:x');
  });

  // The rows follow the order of preference: each one lacks what the rows above it would have
  // matched, so the next rule has to decide.
  it.each<[string, ThemeSettings[], string]>([
    ['the stored variant', [variant('theme-a', { isDefault: true }), variant('theme-stored')], 'theme-stored'],
    [
      'else what the user chose for the club',
      [variant('theme-a', { isDefault: true }), variant('theme-chosen', { clubNameShort: 'OST' })],
      'theme-chosen',
    ],
    ['else the first default', [variant('theme-a'), variant('theme-b', { isDefault: true })], 'theme-b'],
    ['else the first variant', [variant('theme-a'), variant('theme-b')], 'theme-a'],
    ['the former class while a list has no variant', [], 'theme-lumra-hell'],
  ])('takes %s', async (_, names, expected) => {
    // Both entries are there in every row; they count only where the list has a variant that fits
    // them.
    localStorage.setItem(localstorageKeyThemeSettings, JSON.stringify(variant('theme-stored')));
    localStorage.setItem(localstorageKeyThemesUserSettings, '{"OST":"theme-chosen"}');
    setTenant('t1');
    await load('t1', { ...list, names });
    expect(document.body.className).toBe(expected);
  });

  it('downloads a version once, and afterwards only what is still missing', async () => {
    setTenant('t1');
    await answer('themes.json', JSON.stringify(list));
    // The failed sheet stays in the record of missing files, while the other three are stored and
    // struck off.
    open('b.css')[0].error(new ProgressEvent('error'));
    await answer('/t1/2021/', new Blob());

    setTenant('t1');
    expect(await load('t1')).toEqual(['b.css']);
    setTenant('t1');
    expect(await load('t1')).toEqual([]);
    setTenant('t1');
    // A new version id makes the old record worthless, so all four files are asked for again.
    expect(await load('t1', { ...list, versionId: '2' })).toHaveLength(4);
    // The version is still 2 here, so it is the forced refresh alone that brings the four
    // downloads.
    TestBed.inject(Store).dispatch(new ThemeRefreshAction());
    expect(await load('t1', { ...list, versionId: '2' })).toHaveLength(4);
  });

  // Both lists carry version 1; only a record for each tenant keeps the second from passing as
  // already stored.
  it('gives each tenant its own files, also when the versions are the same', async () => {
    setTenant('t1');
    await load('t1');
    setTenant('t2');
    expect(await load('t2', { ...list, files: ['a.css'], names: [variant('theme-c')] })).toEqual([
      'a.css',
      'theme-c.svg',
    ]);
    expect(document.body.className).toBe('theme-c');

    // With the head emptied and no download left, the links can come back only from the stored
    // sheets.
    document.head.innerHTML = '';
    setTenant('t1');
    expect(await load('t1')).toEqual([]);
    expect(document.body.className).toBe('theme-a');
    await expect.poll(() => linked()).toEqual(['t1::a.css', 't1::b.css']);
  });

  it('shows a list that the pre-boot loader has stored after the start', async () => {
    setTenant('t1');
    await load('t1');
    setTenant('t2');
    await load('t2', { ...list, names: [variant('theme-c')] });

    // The storage now names t1 while the service still holds the list of t2. Comparing with the
    // storage would take t1 for already shown and leave theme-c active.
    localStorage.setItem(localstorageKeyThemes, JSON.stringify({ ...list, mandantId: 't1' }));
    setTenant('t1');
    await load('t1');
    expect(await firstValueFrom(TestBed.inject(SettingsProvider).getActiveTheme())).toEqual(variant('theme-a'));
  });

  it('shows the pictures of a variant that the user chose while they were loading', async () => {
    setTenant('t1');
    await answer('themes.json', JSON.stringify(list));
    const settings = TestBed.inject(SettingsProvider);
    // The downloads began under theme-a. Its logo arrives first and must not be shown; that of
    // theme-b must, although it was not the active variant when requested.
    settings.setActiveTheme(variant('theme-b'));
    await settings.reloadImages('t1');

    await answer('theme-a.svg', new Blob());
    expect(await firstValueFrom(settings.getLogoSVGUnsafe())).toBeNull();
    await answer('theme-b.svg', new Blob());
    expect(await firstValueFrom(settings.getLogoSVGUnsafe())).toBe('blob:x');
  });

  it('drops lists and files of a former tenant', async () => {
    setTenant('t1');
    // Matched without `open`, because the request is needed after it has been cancelled.
    const [oldList] = http.match(({ url }) => url.includes('themes.json'));
    setTenant('t2');
    expect(oldList.cancelled).toBe(true);

    await answer('/t2/2021/themes.json', JSON.stringify(list));
    const oldFiles = http.match(({ url }) => url.includes('/t2/2021/'));
    setTenant('t3');
    // Two sheets and two logos were under way for t2.
    expect(oldFiles.map(({ cancelled }) => cancelled)).toEqual([true, true, true, true]);
  });

  it.each([
    ['at the start', new InitAppAction()],
    ['after a sign-out', new AuthLogoutErfolgreichAction(null)],
  ])('shows the theme of the brand %s', async (_, action) => {
    // The mapping turns this app id into the code `owd`, which then takes the place of a tenant id
    // in the path.
    localStorage.setItem(localstorageKeyAppId, 'com.ostwind.lumraapp.prod');
    TestBed.inject(Store).dispatch(action);
    await load('owd');
    expect(document.body.className).toBe('theme-a');

    // An app id without a brand leaves no theme to load, so not even a list is requested.
    localStorage.setItem(localstorageKeyAppId, 'com.example.without.brand');
    TestBed.inject(Store).dispatch(action);
    expect(open('themes.json')).toEqual([]);
  });
});
