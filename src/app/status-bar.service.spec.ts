import { TestBed } from '@angular/core/testing';
import { Capacitor, SystemBars } from '@capacitor/core';
import { StatusBar } from '@capacitor/status-bar';
import { SettingsProvider, ThemeSettings } from '@lumra-app/settings';
import { BehaviorSubject } from 'rxjs';
import { StatusBarService } from './status-bar.service';

vi.mock('@capacitor/core', async (original) => ({
  ...(await original<typeof import('@capacitor/core')>()),
  SystemBars: { setStyle: vi.fn() },
}));
vi.mock('@capacitor/status-bar', () => ({
  StatusBar: { setStyle: vi.fn(), setOverlaysWebView: vi.fn(), setBackgroundColor: vi.fn() },
  Style: { Dark: 'DARK', Light: 'LIGHT', Default: 'DEFAULT' },
}));

const hell = { statusBarDarkText: true } as ThemeSettings;
const dunkel = { statusBarDarkText: false } as ThemeSettings;

describe('StatusBarService', () => {
  const scheme = Object.assign(new EventTarget(), { matches: false });
  const theme = new BehaviorSubject(dunkel);

  /** The style, overlay and colour that the phone was told last. */
  const shown = () =>
    [StatusBar.setStyle, StatusBar.setOverlaysWebView, StatusBar.setBackgroundColor].map((call) => {
      const options = vi.mocked<(options: object) => unknown>(call as never).mock.lastCall?.[0];
      return options && Object.values(options)[0];
    });
  const switchScheme = (dark: boolean) => {
    scheme.matches = dark;
    scheme.dispatchEvent(new Event('change'));
  };

  async function follow(platform: string) {
    vi.clearAllMocks();
    vi.spyOn(Capacitor, 'getPlatform').mockReturnValue(platform);
    vi.stubGlobal('matchMedia', () => scheme);
    scheme.matches = false;
    theme.next(dunkel);
    TestBed.configureTestingModule({
      providers: [{ provide: SettingsProvider, useValue: { getActiveTheme: () => theme } }],
    });
    await TestBed.inject(StatusBarService).followTheme();
  }

  afterEach(() => vi.unstubAllGlobals());

  it('stays readable on an iPhone through changes of theme and appearance', async () => {
    await follow('ios');
    expect(shown()).toEqual(['DARK', true, undefined]);
    theme.next(hell);
    await expect.poll(() => shown()).toEqual(['DEFAULT', true, undefined]);
    switchScheme(true);
    await expect.poll(() => shown()).toEqual(['DARK', false, '#000000']);
    theme.next(dunkel);
    await expect.poll(() => shown()).toEqual(['DARK', true, '#000000']);
  });

  it('has the text on Android that the theme asks for, whatever the appearance', async () => {
    await follow('android');
    theme.next(hell);
    await expect.poll(() => shown()).toEqual(['LIGHT', true, undefined]);
    // What it has again when the phone is turned.
    await expect.poll(() => SystemBars.setStyle).toHaveBeenLastCalledWith({ style: 'LIGHT', bar: 'StatusBar' });
    theme.next(dunkel);
    await expect.poll(() => shown()).toEqual(['DARK', true, undefined]);
  });
});
