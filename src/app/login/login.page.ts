/*
 * Shows the sign-in page from streams of the settings, the store and the auth service, and turns
 * the user's commands into calls of that service. Going on, signing in and signing out each have a
 * method, and none of them runs by itself when the page opens. No method returns a result to the
 * template: what comes of a command shows in the streams and signals.
 */
import { AsyncPipe } from '@angular/common';
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { START_APP_ACTION } from '@lumra-app/appstart/actions';
import {
  AuthLogoutAction,
  AuthService,
  CLOCK_ERROR,
  getAuthError,
  getCheckInProgress,
  getIsLoggedIn,
} from '@lumra-app/auth';
import { EnvironmentOptions } from '@lumra-app/env';
import { APP_INFOS } from '@lumra-app/env/app-infos';
import { SettingsProvider } from '@lumra-app/settings';
import { Actions, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { alertCircle, logInOutline } from 'ionicons/icons';
import { map } from 'rxjs';
import { SessionRestore } from '../session-restore';
import { Ungesendetes } from '../shared/formular/ungesendetes.service';

/** Starts the sign-in or goes on with a stored one, and only when the user asks for it. */
@Component({
  selector: 'app-login',
  templateUrl: './login.page.html',
  styleUrl: './login.page.scss',
  imports: [AsyncPipe, IonButton, IonContent, IonIcon, IonSpinner, RouterLink, TranslatePipe],
  // Signing in is what is left to do here, and its command stands at the bottom.
  host: { 'data-notices': 'top' },
})
export class LoginPage {
  private readonly store = inject(Store);
  private readonly auth = inject(AuthService);
  private readonly settings = inject(SettingsProvider);
  private readonly translate = inject(TranslateService);
  private readonly ungesendetes = inject(Ungesendetes);

  protected readonly themeDefault$ = this.settings.getThemeDefault();
  protected readonly settings$ = this.settings.getActiveTheme();
  protected readonly logoSVG$ = this.settings.getLogoSVG();
  protected readonly loginBackground$ = this.settings.getLoginBackground();
  protected readonly error$ = this.store.select(getAuthError);
  protected readonly hasStoredLogin$ = this.auth.hasStoredLogin$;
  protected readonly checkProgress$ = this.store.select(getCheckInProgress);
  protected readonly loggedIn$ = this.store.select(getIsLoggedIn);
  protected readonly loginInProgress$ = this.auth.loginInProgress$;
  /** The way to the event has begun. On a weak network it takes a while, and this page stays so long. */
  protected readonly gehtWeiter = toSignal(inject(Actions).pipe(ofType(START_APP_ACTION)));
  protected readonly restoreFailed = inject(SessionRestore).failed;
  /**
   * Undefined when there are no app infos.
   */
  protected readonly nativeVersion = inject(APP_INFOS).appInfo?.version;
  protected readonly envi = inject(EnvironmentOptions);
  /**
   * A template reaches only members of its class, so the imported constant and the icons below are
   * fields.
   */
  protected readonly clockError = CLOCK_ERROR;
  protected readonly alertCircle = alertCircle;
  protected readonly logInOutline = logInOutline;

  /** Without its texts the page would show their keys. */
  protected readonly textsLoaded = toSignal(this.translate.use('de').pipe(map(() => true)), { initialValue: false });

  /**
   * The fields are set before this body runs, so `use('de')` has already been called here.
   */
  constructor() {
    this.translate.setFallbackLang('de');
  }

  /**
   * Ionic calls this once the page has fully entered, so the loading message stays until then. If
   * the element is absent, nothing happens.
   */
  ionViewDidEnter(): void {
    document.getElementById('app-loading-message')?.style.setProperty('display', 'none');
  }

  /**
   * Unlike `login`, this does not call `logoffLocal` first.
   */
  weiter(): void {
    this.auth.startSession();
  }

  login(): void {
    // The local logoff comes before the new sign-in, and `select_account` asks the identity
    // provider to let the user choose an account.
    this.auth.logoffLocal();
    this.auth.doLogin(false, this.store, { prompt: 'select_account' });
  }

  /**
   * The sign-out waits for the answer about unsent entries. If it is no, nothing is dispatched and
   * the user stays signed in.
   */
  async logout(): Promise<void> {
    if (await this.ungesendetes.darfVerlorenGehen()) {
      this.store.dispatch(new AuthLogoutAction());
    }
  }
}
