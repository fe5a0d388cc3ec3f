import { inject, Injectable } from '@angular/core';
import {
  NavigationCancel,
  NavigationCancellationCode,
  NavigationEnd,
  NavigationError,
  NavigationStart,
  Router,
} from '@angular/router';
import { NavController } from '@ionic/angular/nav-controller';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { TranslateService } from '@ngx-translate/core';
import {
  animationFrameScheduler,
  EMPTY,
  filter,
  first,
  interval,
  type Observable,
  switchMap,
  take,
  takeWhile,
  tap,
  timer,
} from 'rxjs';
import { AUTH_LOGIN, AUTH_LOGOUT } from '@lumra-app/auth';
import { MANDANT_SETZEN } from '@lumra-app/mandant/actions';
import { getMandant } from '@lumra-app/mandant/reducer';
import { MandantAuswahlRoute } from '@lumra-app/mandant/variables';
import { NotificationService } from '@lumra-app/providers';
import { AppRoutingPreloaderService } from './app-routing-preloader.service';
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
  private readonly preloader = inject(AppRoutingPreloaderService);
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
        // The kit holds a page back for some frames that has arrived.
        switchMap(() => interval(0, animationFrameScheduler)),
        first(() => !document.querySelector('.ion-page-invisible')),
        tap(() => document.getElementById('app-loading-message')?.style.setProperty('display', 'none')),
      ),
    { dispatch: false },
  );

  /**
   * The first address opens nothing before there is a session, which then leads to its own screen. Drawing the start screen
   * would delay that: it comes when it can help, after a while.
   */
  readonly startDauert$ = createEffect(
    () =>
      this.router.events.pipe(
        filter((event) => event instanceof NavigationStart || event instanceof NavigationCancel),
        takeWhile(() => !this.router.lastSuccessfulNavigation()),
        switchMap((event) =>
          event instanceof NavigationCancel && event.code === NavigationCancellationCode.GuardRejected
            ? timer(1500)
            : EMPTY,
        ),
        tap(() => void this.router.navigate(['/'])),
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

  /** In a browser a screen's code can be out of reach. Whoever goes on to another screen does not wait for it any more. */
  readonly screenNichtGeladen$ = createEffect(
    () =>
      this.router.events.pipe(
        filter((event) => event instanceof NavigationStart || event instanceof NavigationError),
        switchMap((event) => (event instanceof NavigationError ? this.nachladen(event.url) : EMPTY)),
      ),
    { dispatch: false },
  );

  private nachladen(url: string): Observable<unknown> {
    const isFirst = !this.router.lastSuccessfulNavigation();
    const reload$ = isFirst ? null : this.preloader.reloadFor(url);
    void this.notificationService.showError(
      reload$
        ? 'Dieser Bereich ist noch nicht geladen. Er öffnet sich, sobald du wieder Verbindung hast.'
        : 'Dieser Bereich konnte nicht geladen werden. Prüfe deine Verbindung und lade die Seite neu.',
    );
    // The way to the first screen breaks off the way to the start screen: the page would stay blank.
    if (isFirst) {
      void this.router.navigate(['/']);
    }
    return reload$ ?? EMPTY;
  }

  private async veranstaltungOeffnen(id: string | undefined): Promise<void> {
    await this.navController.navigateRoot(
      id ? ['/veranstaltung', id, 'veranstaltung-home'] : ['/veranstaltung-auswaehlen'],
    );
    const seite = localStorage.getItem(FOTO_SEITE_KEY) ?? this.preloader.takePageAfterReload();
    if (seite) {
      await this.navController.navigateForward(seite);
    }
  }
}
