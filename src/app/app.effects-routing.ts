import { inject, Injectable } from '@angular/core';
import { NavigationEnd, NavigationError, Router } from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import { filter, switchMap, take, tap } from 'rxjs';
import { AUTH_LOGIN, AUTH_LOGOUT } from '@lumra-app/auth';
import { MANDANT_SETZEN } from '@lumra-app/mandant/actions';
import { getMandant } from '@lumra-app/mandant/reducer';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { NotificationService } from '@lumra-app/providers';
import {
  AKTUELLE_VERANSTALTUNG_SETZEN,
  AktuelleVeranstaltungSetzenAction,
} from './operativ/app-state/actions/veranstaltung.actions';
import { FOTO_SEITE_KEY } from './storage-keys';

/**
 * Leads to the screen that the session has reached; the screens themselves do not navigate for it. Each becomes the root
 * of the page stack: what was open before would live on below it, for the back button to return to.
 */
@Injectable()
export class AppEffectsRouting {
  private readonly actions$ = inject(Actions);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);
  private readonly navController = inject(NavController);
  private readonly notificationService = inject(NotificationService);
  private readonly mandantAuswahlRoute = inject(MandantAuswahlRoute);
  private readonly mandant = inject(Store).selectSignal(getMandant);

  /** The page's own message stays until there is something to read: on a slow network the first screen takes a while. */
  readonly ersterBildschirm$ = createEffect(
    () =>
      this.router.events.pipe(
        filter((event) => event instanceof NavigationEnd),
        take(1),
        switchMap(() => this.translate.use('de')),
        tap(() => document.getElementById('app-loading-message')?.style.setProperty('display', 'none')),
      ),
    { dispatch: false },
  );

  readonly afterMandantSetzenOhneMandant$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(MANDANT_SETZEN),
        filter(() => this.mandant() === null),
        tap(() => void this.navController.navigateRoot(['/', this.mandantAuswahlRoute])),
      ),
    { dispatch: false },
  );

  readonly afterAktuelleVerSetzen$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType<AktuelleVeranstaltungSetzenAction>(AKTUELLE_VERANSTALTUNG_SETZEN),
        tap(({ payload }) => void this.veranstaltungOeffnen(payload?.veranstaltung_id)),
      ),
    { dispatch: false },
  );

  readonly afterShowLogin$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(AUTH_LOGIN, AUTH_LOGOUT),
        tap(() => void this.navController.navigateRoot(['/login'])),
      ),
    { dispatch: false },
  );

  /** In a browser a screen's code can be out of reach, and the browser does not fetch it again by itself. */
  readonly screenNichtGeladen$ = createEffect(
    () =>
      this.router.events.pipe(
        filter((event) => event instanceof NavigationError),
        tap(() => {
          void this.notificationService.showError(
            'Dieser Bereich konnte nicht geladen werden. Prüfe deine Verbindung und lade die Seite neu.',
          );
          // The way to the first screen breaks off the way to the start screen: the page would stay blank.
          if (!this.router.lastSuccessfulNavigation()) {
            void this.router.navigate(['/']);
          }
        }),
      ),
    { dispatch: false },
  );

  private async veranstaltungOeffnen(id: string | undefined): Promise<void> {
    await this.navController.navigateRoot(
      id ? ['/veranstaltung', id, 'veranstaltung-home'] : ['/veranstaltung-auswaehlen'],
    );
    const fotoSeite = localStorage.getItem(FOTO_SEITE_KEY);
    if (fotoSeite) {
      await this.navController.navigateForward(fotoSeite);
    }
  }
}
