import { AsyncPipe, NgComponentOutlet, NgTemplateOutlet } from '@angular/common';
import { Component, computed, inject, Injector, signal } from '@angular/core';
import { Router } from '@angular/router';
import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { SplashScreen } from '@capacitor/splash-screen';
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
import { map } from 'rxjs';
import { InitAppAction } from '@lumra-app/appstart/actions';
import { AuthLoginAction, AuthLogoutAction, AuthService, getIsLoggedIn, getTokenExpirationDate } from '@lumra-app/auth';
import { getMandant } from '@lumra-app/mandant/reducer';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { NetworkService } from '@lumra-app/providers';
import { localstorageKeyAppId, SettingsProvider } from '@lumra-app/settings';
import { WebsocketStopAction } from '@lumra-app/websocket/actions';
import { devMenu } from 'environments/devtools';
import { environment } from 'environments/environment';
import { BackButtonService } from './back-button.service';
import { DoubleTapGuard } from './double-tap';
import { FirstScreenInterceptor } from './first-screen.interceptor';
import * as ui from './native.actions';
import { NaviOpenAction } from './navi/navi.actions';
import { getPages } from './navi/navi.reducer';
import { type NaviPage, selten, taeglich } from './navi.pages';
import { getAktuelleVeranstaltung, getBenutzer } from './operativ/app-state/app.state.reducer';
import { Ungesendetes } from './shared/formular/ungesendetes.service';
import { StatusBarService } from './status-bar.service';

/** Whatever is not used each day follows in the order of the entries. */
const rang = ({ path }: NaviPage) => taeglich.indexOf(path) + 1 || Infinity;

/** The frame of the app: starts the session, follows the phone's foreground and background, carries the side menu. */
@Component({
  selector: 'app-root',
  templateUrl: './app.component.html',
  styleUrl: './app.component.scss',
  imports: [
    AsyncPipe,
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
  private readonly statusBar = inject(StatusBarService);
  private readonly backButton = inject(BackButtonService);
  private readonly injector = inject(Injector);
  private readonly firstScreen = inject(FirstScreenInterceptor);
  readonly mandantAuswahlRoute = inject(MandantAuswahlRoute);

  private readonly router = inject(Router);
  private readonly adresse = computed(() => `${this.router.lastSuccessfulNavigation()?.finalUrl}`);
  /** These screens have "Anmelden" where the notice of an ended session would lie. */
  readonly bietetAnmeldung = computed(() => /^\/(login)?([?#]|$)/.test(this.adresse()));
  readonly isAuthenticated$ = this.authService.isAuthenticated$;
  readonly logoHeaderSVG$ = inject(SettingsProvider).getLogoHeaderSVG();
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

  private closeOnceOpen = false;

  constructor() {
    inject(DoubleTapGuard).listen();
    this.backButton.listen();
    if (this.isNative) {
      void App.addListener('appStateChange', ({ isActive }) => this.onAppStateChange(isActive));
      // The phone takes back a web bundle that does not get this far.
      void LiveUpdate.ready();
    }
    void this.setNativeVars().then(() => this.initializeApp());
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

  login(): void {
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
    await (await this.updateService()).checkUpdate(false);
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
  private async closeMenu(): Promise<void> {
    this.closeOnceOpen = !(await this.menu.close());
  }

  /** The app must start even when the bridge does not answer: then as the app that this build is made for. */
  private async setNativeVars(): Promise<void> {
    if (!this.isNative) {
      return;
    }
    const { id, version } = await App.getInfo().catch(() => ({ id: environment.nativeAppId, version: '' }));
    this.nativeVersion.set(version || null);
    if (id) {
      localStorage.setItem(localstorageKeyAppId, id);
    }
  }

  private initializeApp(): void {
    this.store.dispatch(new InitAppAction());
    this.firstScreen.askEarly(this.authService);
    this.authService.startSession();
    if (this.isNative) {
      void this.statusBar
        .followTheme()
        .catch((error: unknown) => console.warn('Status bar could not be set', error))
        .then(() => SplashScreen.hide());
    }
  }

  private onAppStateChange(isActive: boolean): void {
    if (!isActive) {
      this.store.dispatch(new WebsocketStopAction());
      return;
    }
    this.store.dispatch(new ui.NativeResumeAction());
    if (environment.mobile.autoUpdate) {
      void this.updateSilently();
    }
  }

  /** Only on a fast network: nobody asked for it. */
  private async updateSilently(): Promise<void> {
    try {
      if (this.networkService.isNetworkFast()) {
        await (await this.updateService()).checkUpdate(true);
      }
    } catch (error) {
      console.warn('Update check failed', error);
    }
  }

  private async updateService() {
    const { UpdateService } = await import('@lumra-app/update-service');
    return this.injector.get(UpdateService);
  }
}
