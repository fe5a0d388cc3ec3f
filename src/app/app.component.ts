import { AsyncPipe, NgComponentOutlet, NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, Injector, signal } from '@angular/core';
import { Router } from '@angular/router';
import { App } from '@capacitor/app';
import { Capacitor, SystemBars, SystemBarsStyle, SystemBarType } from '@capacitor/core';
import { SplashScreen } from '@capacitor/splash-screen';
import { StatusBar, Style } from '@capacitor/status-bar';
import { LiveUpdate } from '@capawesome/capacitor-live-update';
import { IonApp } from '@ionic/angular/ion-app';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { MenuController } from '@ionic/angular/menu-controller';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import {
  alertCircleOutline,
  cloudDownloadOutline,
  informationCircleOutline,
  logOutOutline,
  settingsOutline,
  swapHorizontalOutline,
} from 'ionicons/icons';
import { concatMap, fromEvent, map, merge, mergeMap, withLatestFrom } from 'rxjs';
import { InitAppAction } from '@lumra-app/appstart/actions';
import { AuthLoginAction, AuthLogoutAction, AuthService, getIsLoggedIn, getTokenExpirationDate } from '@lumra-app/auth';
import { getMandant } from '@lumra-app/mandant/reducer';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { NetworkService } from '@lumra-app/providers';
import { localstorageKeyAppId, SettingsProvider, type ThemeSettings } from '@lumra-app/settings';
import { WebsocketStopAction } from '@lumra-app/websocket/actions';
import { devMenu } from 'environments/devtools';
import { environment } from 'environments/environment';
import { BackButtonService } from './back-button.service';
import { ConnectionStripComponent } from './connection-strip.component';
import { DoubleTapGuard } from './double-tap';
import { FirstScreenInterceptor } from './first-screen.interceptor';
import * as ui from './native.actions';
import { NaviOpenAction } from './navi/navi.actions';
import { getPages } from './navi/navi.reducer';
import { type NaviPage, selten, taeglich } from './navi.pages';
import { getAktuelleVeranstaltung, getBenutzer } from './operativ/app-state/app.state.reducer';
import { Ungesendetes } from './shared/formular/ungesendetes.service';

/** Whatever is not used each day follows in the order of the entries. */
const rang = ({ path }: NaviPage) => taeglich.indexOf(path) + 1 || Infinity;

/** When an Android phone is turned, the second one comes into force again. */
async function setStatusBarStyle(style: Style): Promise<void> {
  await StatusBar.setStyle({ style });
  await SystemBars.setStyle({ style: style as string as SystemBarsStyle, bar: SystemBarType.StatusBar });
}

const statusBarFailed = (error: unknown) => console.warn('Status bar could not be set', error);

/**
 * On the way back the kit gives the focus to the first element that it has ever marked on a screen, and the list scrolls
 * there: only the last one that had the focus keeps its mark.
 */
function nurLetzterFokus(screen: Element): void {
  const marked = [...screen.querySelectorAll('[ion-last-focus]')];
  marked.filter((each) => each !== document.activeElement).forEach((each) => each.removeAttribute('ion-last-focus'));
}

/** The frame of the app: starts the session, follows the phone's foreground and background, carries the side menu. */
@Component({
  selector: 'app-root',
  templateUrl: './app.component.html',
  styleUrl: './app.component.scss',
  imports: [
    AsyncPipe,
    ConnectionStripComponent,
    IonApp,
    IonButton,
    IonContent,
    IonIcon,
    IonMenu,
    IonRouterOutlet,
    NgComponentOutlet,
    NgTemplateOutlet,
    TranslatePipe,
  ],
})
export class AppComponent {
  private readonly store = inject(Store);
  private readonly menu = inject(MenuController);
  private readonly authService = inject(AuthService);
  private readonly networkService = inject(NetworkService);
  private readonly settingsProvider = inject(SettingsProvider);
  private readonly backButton = inject(BackButtonService);
  private readonly injector = inject(Injector);
  private readonly firstScreen = inject(FirstScreenInterceptor);
  readonly mandantAuswahlRoute = inject(MandantAuswahlRoute);

  private readonly router = inject(Router);
  private readonly adresse = computed(() => `${this.router.lastSuccessfulNavigation()?.finalUrl}`);
  /** These screens have "Anmelden" where the notice of an ended session would lie. */
  readonly bietetAnmeldung = computed(() => /^\/(login)?([?#]|$)/.test(this.adresse()));
  readonly isAuthenticated$ = this.authService.isAuthenticated$;
  readonly logoHeaderSVG$ = this.settingsProvider.getLogoHeaderSVG();
  readonly aktuelleVeranstaltung$ = this.store.select(getAktuelleVeranstaltung);
  readonly mandant$ = this.store.select(getMandant);
  readonly loggedIn$ = this.store.select(getIsLoggedIn);
  readonly tokenExpirationDate$ = this.store.select(getTokenExpirationDate);
  readonly pages$ = this.store.select(getPages);
  readonly arbeit$ = this.pages$.pipe(
    map((pages) => pages.filter(({ path }) => !selten.includes(path)).sort((a, b) => rang(a) - rang(b))),
  );
  readonly selten$ = this.pages$.pipe(map((pages) => pages.filter(({ path }) => selten.includes(path))));
  readonly benutzer$ = this.store.select(getBenutzer);
  readonly nativeVersion = signal<string | null>(null);
  readonly envi = environment;
  readonly devMenu = devMenu;
  readonly isNative = Capacitor.isNativePlatform();
  readonly cloudDownloadOutline = cloudDownloadOutline;
  readonly informationCircleOutline = informationCircleOutline;
  readonly logOutOutline = logOutOutline;
  readonly settingsOutline = settingsOutline;
  readonly swapHorizontalOutline = swapHorizontalOutline;

  readonly alertCircleOutline = alertCircleOutline;
  readonly ungesendetes = inject(Ungesendetes);

  private readonly darkScheme = matchMedia('(prefers-color-scheme: dark)');
  private activeThemeStatusBarDarkText: boolean | undefined = false;
  private closeOnceOpen = false;

  constructor() {
    inject(DoubleTapGuard).listen();
    this.backButton.listen();
    document.addEventListener('ionViewWillLeave', ({ target }) => nurLetzterFokus(target as Element), true);
    if (this.isNative) {
      void App.addListener('appStateChange', ({ isActive }) => this.onAppStateChange(isActive));
      // The phone takes back a web bundle that does not get this far.
      void LiveUpdate.ready();
    }
    void this.setNativeVars().then(() => this.initializeApp('constructor'));
  }

  /** Marks the menu entry of the screen that the user is on. */
  hier(path: string): 'page' | null {
    return /^[/?#]?$/.test(this.adresse().slice(path.length, path.length + 1)) && this.adresse().startsWith(path)
      ? 'page'
      : null;
  }

  async openPage(page: NaviPage): Promise<void> {
    await this.closeMenu();
    await this.router.navigate([page.path]);
  }

  async openUngesendetes(): Promise<void> {
    await this.closeMenu();
    await this.ungesendetes.zeigen();
  }

  async openEinstellungen(): Promise<void> {
    await this.closeMenu();
    await this.router.navigate(['/einstellungen']);
  }

  async openMandantWechseln(): Promise<void> {
    await this.closeMenu();
    await this.router.navigate(['/', this.mandantAuswahlRoute]);
  }

  async openImpressum(): Promise<void> {
    await this.closeMenu();
    await this.router.navigate(['/impressum']);
  }

  /** The browser does not fetch a script again that it once failed to get. */
  reload(): void {
    location.reload();
  }

  async openLogin(): Promise<void> {
    await this.closeMenu();
    this.navigateToLogin();
  }

  navigateToLogin(): void {
    this.store.dispatch(new AuthLoginAction());
  }

  async logout(): Promise<void> {
    await this.closeMenu();
    if (await this.ungesendetes.darfVerlorenGehen()) {
      this.store.dispatch(new AuthLogoutAction());
    }
  }

  async refreshToken(): Promise<void> {
    await this.closeMenu();
    this.authService.doTokenRefresh(this.store);
  }

  async forceRefreshSession(): Promise<void> {
    await this.closeMenu();
    this.authService.doforceRefreshSession();
  }

  /** Lets a developer see in a browser what a return to the foreground does. */
  nativeResumeTest(): void {
    this.store.dispatch(new ui.NativeResumeAction());
  }

  async updateModal(): Promise<void> {
    await this.closeMenu();
    await this.update();
  }

  /** Nobody asked for a silent check: it needs a fast network. */
  async update(silentMode = false): Promise<void> {
    if (!silentMode || this.networkService.isNetworkFast()) {
      await (await this.updateService()).checkUpdate(silentMode);
    }
  }

  async openUpdateModal(): Promise<void> {
    await (await this.updateService()).runUpdate();
  }

  menuWillOpen(): void {
    this.closeOnceOpen = false;
    this.store.dispatch(new NaviOpenAction(true));
  }

  menuWillClose(): void {
    this.store.dispatch(new NaviOpenAction(false));
  }

  menuDidOpen(): void {
    if (this.closeOnceOpen) {
      void this.menu.close();
    }
  }

  /** The kit does not close a menu that is still opening. */
  async closeMenu(): Promise<void> {
    this.closeOnceOpen = !(await this.menu.close());
  }

  /** The app must start even when the bridge does not answer: then as the app that this build is made for. */
  async setNativeVars(): Promise<void> {
    if (!this.isNative) {
      return;
    }
    const { id, version } = await App.getInfo().catch(() => ({ id: environment.nativeAppId, version: '' }));
    this.nativeVersion.set(version || null);
    if (id) {
      localStorage.setItem(localstorageKeyAppId, id);
    }
  }

  initializeApp(caller: string): void {
    console.log('AppComponent :: initializeApp', caller);
    this.store.dispatch(new InitAppAction());
    this.firstScreen.askEarly(this.authService);
    this.authService.startSession();
    if (this.isNative) {
      void this.followTheme()
        .catch(statusBarFailed)
        .then(() => SplashScreen.hide());
    }
  }

  /** Keeps the phone's status bar readable on the theme. */
  async checkStatusbar(theme: ThemeSettings | null): Promise<void> {
    if (!theme || theme.statusBarDarkText === this.activeThemeStatusBarDarkText) {
      return;
    }
    const isDark = this.darkScheme.matches;
    if (!theme.statusBarDarkText) {
      if (this.activeThemeStatusBarDarkText) {
        await setStatusBarStyle(Style.Dark);
      }
      await StatusBar.setOverlaysWebView({ overlay: true });
    } else if (Capacitor.getPlatform() !== 'ios') {
      // The default is light text on a phone in dark appearance.
      await setStatusBarStyle(isDark ? Style.Light : Style.Default);
    } else {
      await setStatusBarStyle(Style.Dark);
      await StatusBar.setOverlaysWebView({ overlay: !isDark });
      if (isDark) {
        // The phone never answers a colour's name.
        await StatusBar.setBackgroundColor({ color: theme.statusBarBackgroundColorByHex ?? '#000000' });
      } else {
        await setStatusBarStyle(Style.Default);
      }
    }
    this.activeThemeStatusBarDarkText = theme.statusBarDarkText;
  }

  /** Starts with light text over the web view, the look of a theme that asks for nothing else. */
  private async followTheme(): Promise<void> {
    await setStatusBarStyle(Style.Dark);
    await StatusBar.setOverlaysWebView({ overlay: true });
    const theme$ = this.settingsProvider.getActiveTheme();
    // In the other appearance the same theme needs another look.
    const anew$ = fromEvent(this.darkScheme, 'change').pipe(
      withLatestFrom(theme$),
      mergeMap(([, theme]) => [theme && { ...theme, statusBarDarkText: false }, theme]),
    );
    merge(theme$, anew$)
      .pipe(concatMap((theme) => this.checkStatusbar(theme).catch(statusBarFailed)))
      .subscribe();
  }

  private onAppStateChange(isActive: boolean): void {
    if (!isActive) {
      this.store.dispatch(new WebsocketStopAction());
      return;
    }
    this.store.dispatch(new ui.NativeResumeAction());
    if (environment.mobile.autoUpdate) {
      this.update(true).catch((error: unknown) => console.warn('Update check failed', error));
    }
  }

  private async updateService() {
    const { UpdateService } = await import('@lumra-app/update-service');
    return this.injector.get(UpdateService);
  }
}
