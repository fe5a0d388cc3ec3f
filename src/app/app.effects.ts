/*
 * Connects the steps of a session by actions, each effect's result triggering the next. The app
 * start looks up the stored tenant and sets it; a set tenant loads navigation, rights and hub and
 * at the same time looks up the stored event; a set event loads its permissions. Signing out runs
 * the other way: it stops the hub, resets the app and then ends the identity session. The two
 * lookups share bisUeberholt, which drops an answer that a newer choice has overtaken and handles
 * a failed read.
 */
import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Action, Store } from '@ngrx/store';
import { catchError, EMPTY, filter, map, mergeMap, Observable, of, switchMap, takeUntil, tap } from 'rxjs';
import { APP_RESET_ACTION, AppResetAction, START_APP_ACTION } from '@lumra-app/appstart/actions';
import { AUTH_LOGOUT, AUTH_LOGOUT_ERFOLGREICH, AuthLogoutErfolgreichAction, AuthService } from '@lumra-app/auth';
import { MandantenService } from '@lumra-app/clients/api';
import { GetBenutzerInfoAction } from '@lumra-app/clients/benutzerverwaltung';
import {
  GetVeranstaltungBerechtigungAction,
  GetVeranstaltungenAktuelleErfolgreichAction,
  VeranstaltungenQueryService,
} from '@lumra-app/clients/veranstaltungen';
import { MANDANT_SETZEN, MandantSetzenAction } from '@lumra-app/mandant/actions';
import { getMandant } from '@lumra-app/mandant/reducer';
import { NotificationService } from '@lumra-app/providers';
import { WebsocketRefreshAction, WebsocketStopAction } from '@lumra-app/websocket/actions';
import { pagesDef } from './navi.pages';
import { NaviBenutzerZugriffeLadenAction, NaviSetzenAction } from './navi/navi.actions';
import {
  AKTUELLE_VERANSTALTUNG_SETZEN,
  AktuelleVeranstaltungSetzenAction,
} from './operativ/app-state/actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from './operativ/app-state/app.state.reducer';
import { FotoAblage } from './shared/bilder/foto-ablage';
import { Eintraege } from './shared/formular/eintraege.service';
import { letzteWahl } from './letzte-wahl';
import { SessionRestore } from './session-restore';
import { DEVICE_KEYS, LOST_COMMAND_KEY, MANDANT_ID_KEY, VERANSTALTUNG_ID_KEY } from './storage-keys';

/** Turns a sign-in into a working session (tenant, rights, hub, event) and ends it again. */
@Injectable()
export class AppEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly router = inject(Router);
  private readonly authService = inject(AuthService);
  private readonly mandantenService = inject(MandantenService);
  private readonly veranstaltungenService = inject(VeranstaltungenQueryService);
  private readonly notificationService = inject(NotificationService);
  private readonly restore = inject(SessionRestore);
  private readonly eintraege = inject(Eintraege);
  private readonly fotos = inject(FotoAblage);

  /**
   * Reducers run before effects. When an effect reads these signals, they already hold the state
   * that its action has produced.
   */
  private readonly mandant = this.store.selectSignal(getMandant);
  private readonly aktuelleVeranstaltung = this.store.selectSignal(getAktuelleVeranstaltung);

  /**
   * A null tenant is passed on as well, because the routing effects open the tenant choice on it.
   * Only a failed or overtaken lookup sets nothing.
   */
  readonly startAppActionCheckMandant$ = createEffect(() =>
    this.actions$.pipe(
      ofType(START_APP_ACTION),
      filter(() => this.authService.hasValidToken()),
      switchMap(() => this.restoreMandant()),
      map((mandant) => new MandantSetzenAction(mandant)),
    ),
  );

  readonly afterMandantSetzen$ = createEffect(() =>
    this.actions$.pipe(
      ofType(MANDANT_SETZEN),
      filter(() => this.authService.hasValidToken()),
      map(() => this.mandant()),
      filter((mandant) => mandant !== null),
      mergeMap((mandant) => [
        new NaviSetzenAction(pagesDef),
        new NaviBenutzerZugriffeLadenAction(),
        new GetBenutzerInfoAction(),
        new WebsocketRefreshAction(mandant.mandant_id, this.authService.accessToken),
      ]),
    ),
  );

  /**
   * With switchMap a change of tenant abandons the lookup for the previous one, whose events must
   * not open under the new tenant.
   */
  readonly mandantSetzenCheckVeranstaltung$ = createEffect(() =>
    this.actions$.pipe(
      ofType<MandantSetzenAction>(MANDANT_SETZEN),
      filter(({ mandant }) => mandant !== null && this.authService.hasValidToken()),
      switchMap(() => this.restoreVeranstaltung()),
    ),
  );

  /**
   * A null event ends here, as there is nothing to ask permissions for.
   */
  readonly afterAktuelleVeranstaltungSetzen$ = createEffect(() =>
    this.actions$.pipe(
      ofType<AktuelleVeranstaltungSetzenAction>(AKTUELLE_VERANSTALTUNG_SETZEN),
      filter(() => this.authService.hasValidToken()),
      map(({ payload }) => payload),
      filter((veranstaltung) => veranstaltung !== null),
      map((veranstaltung) => new GetVeranstaltungBerechtigungAction(veranstaltung.veranstaltung_id)),
    ),
  );

  readonly logout$ = createEffect(() =>
    this.actions$.pipe(
      ofType(AUTH_LOGOUT),
      // This user was asked. What a reset still finds is somebody's whose session had ended.
      tap(() => this.eintraege.alleVerwerfen()),
      mergeMap(() => [new WebsocketStopAction(), new AppResetAction(), new AuthLogoutErfolgreichAction(null)]),
    ),
  );

  /** Whoever uses this device next finds nothing of this user. What is kept in another place gets a line here. */
  readonly vergessen$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(APP_RESET_ACTION),
        tap(() => {
          // Has to be worked out first: the lines below delete both the entries and the key that
          // it asks about.
          const hatUngesendetes =
            this.eintraege.ungesendete().length > 0 || sessionStorage.getItem(LOST_COMMAND_KEY) !== null;
          this.eintraege.alleVerwerfen();
          this.fotos.alleVerwerfen();
          // DEVICE_KEYS are compared as beginnings of keys. If it held 'theme', both 'theme' and
          // 'theme.dark' would stay. Object.keys returns a finished array, so removing entries
          // inside the loop skips none.
          Object.keys(localStorage)
            .filter((key) => !DEVICE_KEYS.some((start) => key.startsWith(start)))
            .forEach((key) => localStorage.removeItem(key));
          sessionStorage.clear();
          this.notificationService.discard();
          if (hatUngesendetes) {
            void this.notificationService.showMessageWithOk(
              'Wer vor dir angemeldet war, hatte noch nicht alles gesendet. Das wurde verworfen.',
            );
          }
          void import('./shared/document-viewer/show-pdf').then(({ deleteShownDocuments }) => deleteShownDocuments());
        }),
      ),
    { dispatch: false },
  );

  readonly logoutErfolgreich$ = createEffect(
    () =>
      this.actions$.pipe(
        ofType(AUTH_LOGOUT_ERFOLGREICH),
        tap(() => this.authService.doLogout()),
      ),
    { dispatch: false },
  );

  private restoreMandant() {
    const mandant = this.mandant();
    const mandantId = letzteWahl(MANDANT_ID_KEY);
    // A tenant in the state wins over the stored one, and without a stored id there is nothing to
    // look up; both cases answer without a request. Otherwise a stored 'see' is found in [ost,
    // see], while [ost] alone gives null.
    if (mandant || mandantId === null) {
      return of(mandant);
    }
    return this.mandantenService.getMeineMandanten(false, 0, 0).pipe(
      map((mandanten) => mandanten?.find(({ mandant_id }) => mandant_id === mandantId) ?? null),
      this.bisUeberholt(),
    );
  }

  private restoreVeranstaltung(): Observable<Action> {
    const veranstaltung = this.aktuelleVeranstaltung();
    const veranstaltungId = letzteWahl(VERANSTALTUNG_ID_KEY);
    if (veranstaltung || veranstaltungId === null) {
      // Goes out even with a null event, since the routing effects open the event selection on it.
      // For an event that is already current they open its home screen again.
      return of(new AktuelleVeranstaltungSetzenAction(veranstaltung));
    }
    // The list has to come before the event. Setting the event also ends this very read through
    // takeUntil, so an action placed after it could be lost.
    return this.veranstaltungenService.getVeranstaltungenAktuelle().pipe(
      mergeMap((veranstaltungen) => [
        // The screens of an event count on it being in the list; without this they would wait for another answer.
        new GetVeranstaltungenAktuelleErfolgreichAction(veranstaltungen),
        new AktuelleVeranstaltungSetzenAction(
          veranstaltungen?.find((v) => v.veranstaltung_id === veranstaltungId) ?? null,
        ),
      ]),
      this.bisUeberholt(),
    );
  }

  /** The user chose a tenant or an event or signed out meanwhile: the stored choice no longer counts. */
  private bisUeberholt<T>() {
    // Runs when a lookup is set up, not when it answers, so each new attempt clears the mark of
    // the last failure. The action that started the lookup does not end it: takeUntil subscribes
    // while that action is being delivered and hears only later ones.
    this.restore.failed.set(false);
    return (read$: Observable<T>) =>
      read$.pipe(
        takeUntil(this.actions$.pipe(ofType(MANDANT_SETZEN, AKTUELLE_VERANSTALTUNG_SETZEN, APP_RESET_ACTION))),
        catchError(() => {
          // The error is caught within the single lookup. If it reached the outer stream, it would
          // end the effect's subscription there, and the next start or tenant would depend on the
          // error handler.
          this.restore.failed.set(true);
          void this.notificationService.showError('Die Daten konnten nicht geladen werden.');
          // The start screen offers another try. After a reload none has come up yet, and the tenant choice waits on.
          if (this.router.lastSuccessfulNavigation()?.finalUrl?.toString() !== '/') {
            // Before the first completed navigation the address is undefined and thus differs from
            // '/', so the start screen opens in that case too.
            void this.router.navigate(['/']);
          }
          return EMPTY; // null would mean that nothing was stored
        }),
      );
  }
}
