import { AsyncPipe } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { Store } from '@ngrx/store';
import { TranslatePipe } from '@ngx-translate/core';
import { cloudOfflineOutline } from 'ionicons/icons';
import { filter, map } from 'rxjs';
import { AuthLoginAction, AuthService, getIsLoggedIn } from '@lumra-app/auth';
import { getBenutzer, getMandant, getMandantStammOptions } from '@lumra-app/mandant/reducer';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { NetworkService } from '@lumra-app/providers';
import { SettingsProvider } from '@lumra-app/settings';
import { getTheme } from '@lumra-app/settings/reducer';
import { SessionRestore } from '../session-restore';

/** Stands on screen while the session is restored, and helps on when that takes long or fails. */
@Component({
  selector: 'app-loading',
  templateUrl: './loading.component.html',
  styleUrl: './loading.component.scss',
  imports: [AsyncPipe, IonButton, IonContent, IonFooter, IonIcon, IonSpinner, TranslatePipe],
  host: { '(ionViewWillEnter)': 'viewWillEnter()', '(ionViewDidEnter)': 'viewDidEnter()' },
})
export class LoadingComponent {
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly authService = inject(AuthService);
  private readonly settingsProvider = inject(SettingsProvider);
  private readonly mandantAuswahlRoute = inject(MandantAuswahlRoute);

  private readonly isLoggedIn = this.store.selectSignal(getIsLoggedIn);

  readonly networkConnected$ = inject(NetworkService).isOnline();
  readonly isNotAuthenticated$ = this.authService.isAuthenticated$.pipe(
    filter((isAuthenticated) => isAuthenticated !== null && isAuthenticated !== undefined),
    map((isAuthenticated) => !isAuthenticated),
  );
  private readonly istStart = computed(() => !this.router.lastSuccessfulNavigation()?.previousNavigation);
  /** At the start the login screen follows by itself: who taps "Anmelden" before gets no further than there. */
  readonly bleibt = computed(
    () => !this.istStart() && /^\/([?#]|$)/.test(`${this.router.lastSuccessfulNavigation()?.finalUrl}`),
  );
  readonly restoreFailed = inject(SessionRestore).failed;
  readonly loginInProgress$ = this.authService.loginInProgress$;
  readonly themeDefault$ = this.settingsProvider.getThemeDefault();
  readonly logoHeaderSVG$ = this.settingsProvider.getLogoHeaderSVG();
  readonly settings$ = this.store.select(getTheme);
  readonly mandant$ = this.store.select(getMandant);
  readonly mandantStammOptions$ = this.store.select(getMandantStammOptions);
  readonly benutzer$ = this.store.select(getBenutzer);
  readonly cloudOfflineOutline = cloudOfflineOutline;

  /** For who has come back, or followed an address that leads nowhere. At the start the way on is under way, or has failed. */
  viewWillEnter(): void {
    if (this.isLoggedIn() && (!this.istStart() || this.restoreFailed())) {
      this.weiter();
    }
  }

  viewDidEnter(): void {
    if (this.authService.hasValidToken()) {
      this.authService.doforceRefreshSession();
    }
  }

  login(): void {
    this.store.dispatch(new AuthLoginAction());
  }

  /** Leads to the tenant and the event of the session. */
  weiter(): void {
    this.authService.continueSession();
  }

  openMandantWechseln(): void {
    void this.router.navigate(['/', this.mandantAuswahlRoute], { preserveFragment: true });
  }
}
