/*
 * Checks how SettingsProvider restores, loads and resets a theme, with a real store, a fake HTTP
 * backend and a map in place of the device database. A test first fills local storage and the map,
 * then calls create, because the provider reads the stored variant and list while it is being
 * constructed. Requests stay open until the test answers them, which lets it decide the order of
 * events.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Store, StoreModule } from '@ngrx/store';
import { firstValueFrom, Observable } from 'rxjs';
import { DeviceDatabase } from './device-database';
import { defaultSettings, ThemeList, ThemeSettings } from './model';
import { getTheme, reducers, SettingsFeature } from './reducer';
import { SettingsProvider } from './settings.provider';
import {
  localstorageKeyThemes,
  localstorageKeyThemesDefault,
  localstorageKeyThemeSettings,
  localstorageKeyThemesUserSettings,
  themeFileKey,
} from './storage-keys';
import { THEME_TYPE, THEME_URL } from './variables';

const dunkel: ThemeSettings = { ...defaultSettings, value: 'theme-ost-dunkel', clubNameShort: 'OST' };
const onlineList = 'https://files.example/themes/t1/2021/themes.json';
const ownList = '/assets/mandanten/default/themes.json';

describe('SettingsProvider', () => {
  let http: HttpTestingController;
  const stored = new Map<string, Blob>();

  // Call it after seeding the stored variant or list. It also sets http, so answer works only once
  // create has run.
  function create(): SettingsProvider {
    TestBed.configureTestingModule({
      imports: [StoreModule.forRoot(), StoreModule.forFeature(SettingsFeature, reducers)],
      providers: [
        { provide: THEME_URL, useValue: 'https://files.example/themes' },
        { provide: THEME_TYPE, useValue: '2021' },
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: DeviceDatabase, useValue: { get: async (key: string) => stored.get(key) } },
      ],
    });
    http = TestBed.inject(HttpTestingController);
    return TestBed.inject(SettingsProvider);
  }

  // The provider appends the current time as a query, so the address is compared up to the
  // question mark. expectOne also fails when the same list was requested twice.
  function answer(url: string, status: number, text = ''): void {
    http.expectOne((request) => request.url.startsWith(`${url}?`)).flush(text, { status, statusText: `${status}` });
  }

  // Collects values and completion in one array, so that a stream ending without a value, ['end'],
  // differs from one that gives null first, [null, 'end'].
  function record<T>(stream: Observable<T>): (T | 'end')[] {
    const events: (T | 'end')[] = [];
    stream.subscribe({ next: (value) => events.push(value), complete: () => events.push('end') });
    return events;
  }

  beforeEach(() => {
    localStorage.clear();
    stored.clear();
    // Puts the blob's type into the address, so an expectation can tell which picture was
    // published: type "logo" becomes "blob:logo".
    URL.createObjectURL = vi.fn((picture: Blob) => `blob:${picture.type}`) as typeof URL.createObjectURL;
    URL.revokeObjectURL = vi.fn();
  });

  it('starts with the stored variant and its pictures, before any tenant is set', async () => {
    localStorage.setItem(localstorageKeyThemeSettings, JSON.stringify(dunkel));
    localStorage.setItem(localstorageKeyThemes, JSON.stringify({ mandantId: 't1' }));
    stored.set(themeFileKey('t1', 'theme-ost-dunkel::logoSVG'), new Blob([], { type: 'logo' }));
    // Same variant but another tenant: the header logo must stay null, which shows that the tenant
    // id is part of the lookup.
    stored.set(themeFileKey('t2', 'theme-ost-dunkel::logoHeaderSVG'), new Blob([], { type: 'other' }));

    const settings = create();

    expect(await firstValueFrom(settings.getActiveTheme())).toEqual(dunkel);
    expect(await firstValueFrom(TestBed.inject(Store).select(getTheme))).toEqual(dunkel);
    // The constructor starts reading the pictures without waiting for them, so the address turns
    // up some time after create returns.
    await expect.poll(() => firstValueFrom(settings.getLogoSVGUnsafe())).toBe('blob:logo');
    expect(await firstValueFrom(settings.getLogoHeaderSVG())).toBeNull();
  });

  it('drops the pictures of a former tenant that the device reads too late', async () => {
    stored.set(themeFileKey('t1', `${defaultSettings.value}::logoSVG`), new Blob([], { type: 'logo' }));
    const settings = create();
    // Both calls run up to their first await before any read resolves. The first takes reload
    // number 1, the second raises the counter to 2 and publishes null at once; the t1 logo then
    // arrives with 1, no longer matches and is dropped.
    await Promise.all([settings.reloadImages('t1'), settings.reloadImages()]);
    expect(await firstValueFrom(settings.getLogoSVGUnsafe())).toBeNull();
  });

  it('starts with the built-in variant when what is stored cannot be read', async () => {
    localStorage.setItem(localstorageKeyThemeSettings, '{"value":');
    expect(await firstValueFrom(create().getActiveTheme())).toEqual(defaultSettings);
  });

  it('remembers one choice for each club', () => {
    const settings = create();
    // Can be written after create, since setActiveTheme reads the choices anew on each call. Only
    // the OST entry is replaced; SKB has to survive the merge.
    localStorage.setItem(localstorageKeyThemesUserSettings, '{"OST":"theme-ost-hell","SKB":"theme-skb-hell"}');

    settings.setActiveTheme(dunkel);
    // Null removes the stored active variant but leaves the choices per club, so the club's
    // variant can be found again later.
    settings.setActiveTheme(null);

    expect(JSON.parse(localStorage.getItem(localstorageKeyThemesUserSettings)!)).toEqual({
      OST: 'theme-ost-dunkel',
      SKB: 'theme-skb-hell',
    });
    expect(localStorage.getItem(localstorageKeyThemeSettings)).toBeNull();
  });

  it('takes each file from where the list of its own tenant came from, and never takes one list for the other', () => {
    const settings = create();
    const list: ThemeList = { versionId: '7' };

    const own = record(settings.getTheme('t1'));
    answer(onlineList, 404);
    answer(ownList, 200, JSON.stringify(list));
    // The second tenant loads online after the first fell back to the app's own list. The origin
    // is kept per tenant, so t1 must still get its files from the default folder afterwards.
    const online = record(settings.getTheme('t2'));
    answer(onlineList.replace('t1', 't2'), 200, JSON.stringify(list));
    expect(online).toEqual([list, 'end']);
    // The app's own list gets the release in front of its version, so "7" ends up as the release,
    // a space and "7". The online list of t2 keeps its plain "7".
    expect(own).toEqual([{ versionId: expect.stringMatching(/. 7$/) }, 'end']);

    settings.getFile('t1', 'images/logo.svg').subscribe();
    settings.getFile('t2', 'images/logo.svg').subscribe();
    http.expectOne('/assets/mandanten/default/images/logo.svg');
    http.expectOne('https://files.example/themes/t2/2021/images/logo.svg');
  });

  // Only a 404 counts as "there is no list". These four cases end the stream without a value, so
  // neither the fallback to the app's own list nor the reset runs.
  it.each([
    ['a failing theme store', 500, ''],
    ['no network', 0, ''],
    ['an answer that is no list', 200, '<!doctype html>'],
    ['an empty list', 200, 'null'],
  ])('ends without a list and keeps the theme on %s', (_, status, text) => {
    localStorage.setItem(localstorageKeyThemeSettings, JSON.stringify(dunkel));
    const events = record(create().getTheme('t1'));
    const request = http.expectOne((sent) => sent.url.startsWith(onlineList));
    if (status) {
      request.flush(text, { status, statusText: 'x' });
    } else {
      // A lost connection has no response to flush; the error event reaches the provider as an
      // HttpErrorResponse with status 0, which is not 404.
      request.error(new ProgressEvent('error'));
    }
    expect(events).toEqual(['end']);
    expect(localStorage.getItem(localstorageKeyThemeSettings)).toBe(JSON.stringify(dunkel));
  });

  it('goes back to the built-in variant when there is no theme at all', async () => {
    localStorage.setItem(localstorageKeyThemeSettings, JSON.stringify(dunkel));
    localStorage.setItem(localstorageKeyThemesDefault, '{"versionId":"default"}');
    const settings = create();
    const active = record(settings.getActiveTheme());

    const events = record(settings.getTheme('t1'));
    answer(onlineList, 404);
    answer(ownList, 404);

    expect(events).toEqual([null, 'end']);
    // The stored variant comes first as the subject's initial value. The reset then publishes
    // null, and reloading the pictures reads the emptied storage and publishes the built-in
    // variant.
    expect(active).toEqual([dunkel, null, defaultSettings]);
    // The store stays at null because reloadThemeSettings publishes to the subject without
    // dispatching an action.
    expect(await firstValueFrom(TestBed.inject(Store).select(getTheme))).toBeNull();
    // The reset copies the default list over the current one as raw text, so both keys hold the
    // same string.
    expect(localStorage.getItem(localstorageKeyThemes)).toBe('{"versionId":"default"}');
  });
});
