/*
 * Checks what AppComponent tells a phone's status bar as theme and appearance change, on iOS and
 * on Android. The native plugins are mocks, and `start` builds the component without its template
 * around a theme subject and a fake media query, which the tests then drive. The component awaits
 * its plugin calls one after another, so the expectations poll. They look at the last call of each
 * kind, which means that a value from an earlier step stays until another call replaces it.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor, SystemBars } from '@capacitor/core';
import { StatusBar } from '@capacitor/status-bar';
import { MenuController } from '@ionic/angular/menu-controller';
import { provideStore } from '@ngrx/store';
import { BehaviorSubject, NEVER } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { SettingsProvider, ThemeSettings } from '@lumra-app/settings';
import { AppComponent } from './app.component';
import { BackButtonService } from './back-button.service';
import { FirstScreenInterceptor } from './first-screen.interceptor';
import { Ungesendetes } from './shared/formular/ungesendetes.service';

// Without `async` and `...`: the compiler's helpers for them are not there yet when these run.
vi.mock('@capacitor/core', (original) =>
  original<object>().then((core) => Object.assign({}, core, { SystemBars: { setStyle: vi.fn() } })),
);
// `getInfo` yields no id, so `setNativeVars` writes nothing to localStorage.
vi.mock('@capacitor/app', () => ({ App: { addListener: vi.fn(), getInfo: () => Promise.resolve({}) } }));
vi.mock('@capacitor/splash-screen', () => ({ SplashScreen: { hide: vi.fn() } }));
vi.mock('@capawesome/capacitor-live-update', () => ({ LiveUpdate: { ready: vi.fn() } }));
vi.mock('@capacitor/status-bar', () => ({
  StatusBar: { setStyle: vi.fn(), setOverlaysWebView: vi.fn(), setBackgroundColor: vi.fn() },
  Style: { Dark: 'DARK', Light: 'LIGHT', Default: 'DEFAULT' },
}));

/**
 * Dark text on the bar. The plugin's `DARK` is the opposite, light text for a dark background.
 */
const hell = { statusBarDarkText: true } as ThemeSettings;
const dunkel = { statusBarDarkText: false } as ThemeSettings;

describe('the status bar', () => {
  let scheme: EventTarget & { matches: boolean };
  let theme: BehaviorSubject<ThemeSettings>;

  /** The style, overlay and colour that the phone was told last. */
  const shown = () =>
    [StatusBar.setStyle, StatusBar.setOverlaysWebView, StatusBar.setBackgroundColor].map((call) => {
      // Each of these calls takes an object with one entry, such as `{ overlay: true }`; undefined
      // means that there was no call since `start` cleared the mocks.
      const options = vi.mocked<(options: object) => unknown>(call as never).mock.lastCall?.[0];
      return options && Object.values(options)[0];
    });
  const switchScheme = (dark: boolean) => {
    // Set before the event, because `checkStatusbar` reads `matches` when the change reaches it.
    scheme.matches = dark;
    scheme.dispatchEvent(new Event('change'));
  };

  async function start(platform: string) {
    vi.clearAllMocks();
    vi.spyOn(Capacitor, 'getPlatform').mockReturnValue(platform);
    vi.spyOn(Capacitor, 'isNativePlatform').mockReturnValue(true);
    // Must be in place before the component is made, since one of its fields calls `matchMedia`.
    // `scheme` is read only at that call, so it may be assigned afterwards.
    vi.stubGlobal('matchMedia', () => scheme);
    scheme = Object.assign(new EventTarget(), { matches: false });
    // Equals the component's initial `false`, so this theme causes no call, and the values awaited
    // at the end come from `followTheme` alone.
    theme = new BehaviorSubject(dunkel);
    TestBed.configureTestingModule({
      providers: [
        provideStore(),
        { provide: AuthService, useValue: { isAuthenticated$: NEVER, startSession: vi.fn() } },
        { provide: BackButtonService, useValue: { listen: vi.fn() } },
        { provide: FirstScreenInterceptor, useValue: { askEarly: vi.fn() } },
        { provide: MandantAuswahlRoute, useValue: '' },
        { provide: MenuController, useValue: {} },
        { provide: SettingsProvider, useValue: { getActiveTheme: () => theme, getLogoHeaderSVG: () => NEVER } },
        { provide: Ungesendetes, useValue: {} },
      ],
    });
    TestBed.runInInjectionContext(() => new AppComponent());
    await expect.poll(shown).toEqual(['DARK', true, undefined]);
  }

  afterEach(() => vi.unstubAllGlobals());

  it('stays readable on an iPhone through changes of theme and appearance', async () => {
    await start('ios');
    theme.next(hell);
    await expect.poll(shown).toEqual(['DEFAULT', true, undefined]);
    switchScheme(true);
    // The change sends the theme twice, first with dark text off, to get past the check for an
    // unchanged value. The second pass turns the overlay off and, as `hell` names no colour, falls
    // back to `#000000`.
    await expect.poll(shown).toEqual(['DARK', false, '#000000']);
    theme.next(dunkel);
    // No colour is set in this step: `#000000` is still the call from the step before.
    await expect.poll(shown).toEqual(['DARK', true, '#000000']);
  });

  it('stays readable on Android, whose default is light text in dark appearance', async () => {
    await start('android');
    theme.next(hell);
    await expect.poll(shown).toEqual(['DEFAULT', true, undefined]);
    switchScheme(true);
    await expect.poll(shown).toEqual(['LIGHT', true, undefined]);
    // What it has again when the phone is turned.
    await expect.poll(() => SystemBars.setStyle).toHaveBeenLastCalledWith({ style: 'LIGHT', bar: 'StatusBar' });
    theme.next(dunkel);
    await expect.poll(shown).toEqual(['DARK', true, undefined]);
  });

  it('keeps its style under a theme that asks for none', async () => {
    await start('android');
    theme.next({} as ThemeSettings);
    // The start makes the first overlay call and this theme the second. A style would be set
    // before that call, so once it is there the count of styles is final.
    await expect.poll(() => vi.mocked(StatusBar.setOverlaysWebView).mock.calls).toHaveLength(2);
    expect(StatusBar.setStyle).toHaveBeenCalledOnce();
  });
});
