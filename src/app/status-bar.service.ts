import { inject, Injectable } from '@angular/core';
import { Capacitor, SystemBars, SystemBarsStyle, SystemBarType } from '@capacitor/core';
import { StatusBar, Style } from '@capacitor/status-bar';
import { combineLatest, concatMap, fromEvent, startWith } from 'rxjs';
import { SettingsProvider, ThemeSettings } from '@lumra-app/settings';

/** Keeps the phone's status bar readable on the active theme. */
@Injectable({ providedIn: 'root' })
export class StatusBarService {
  private readonly settingsProvider = inject(SettingsProvider);
  private readonly darkScheme = matchMedia('(prefers-color-scheme: dark)');
  private darkText: boolean | undefined = false;

  /** Starts with light text over the web view, the look of a theme that asks for nothing else. */
  async followTheme(): Promise<void> {
    await setStyle(Style.Dark);
    await StatusBar.setOverlaysWebView({ overlay: true });
    combineLatest([this.settingsProvider.getActiveTheme(), fromEvent(this.darkScheme, 'change').pipe(startWith(null))])
      .pipe(
        concatMap(([theme, schemeChange]) =>
          this.checkStatusbar(theme, schemeChange !== null).catch((error: unknown) =>
            console.warn('Status bar could not be set', error),
          ),
        ),
      )
      .subscribe();
  }

  private async checkStatusbar(theme: ThemeSettings | null, schemeChanged: boolean): Promise<void> {
    if (!theme || (theme.statusBarDarkText === this.darkText && !(schemeChanged && this.darkText))) {
      return;
    }
    if (!theme.statusBarDarkText) {
      await setStyle(Style.Dark);
      await StatusBar.setOverlaysWebView({ overlay: true });
    } else if (Capacitor.getPlatform() !== 'ios') {
      // The default would be light text on a phone in dark appearance.
      await setStyle(Style.Light);
    } else if (this.darkScheme.matches) {
      await setStyle(Style.Dark);
      await StatusBar.setOverlaysWebView({ overlay: false });
      // The phone never answers a colour's name.
      await StatusBar.setBackgroundColor({ color: theme.statusBarBackgroundColorByHex ?? '#000000' });
    } else {
      await setStyle(Style.Dark);
      await StatusBar.setOverlaysWebView({ overlay: true });
      await setStyle(Style.Default);
    }
    this.darkText = theme.statusBarDarkText;
  }
}

/** When an Android phone is turned, the second one comes into force again. */
async function setStyle(style: Style): Promise<void> {
  await StatusBar.setStyle({ style });
  await SystemBars.setStyle({ style: style as string as SystemBarsStyle, bar: SystemBarType.StatusBar });
}
