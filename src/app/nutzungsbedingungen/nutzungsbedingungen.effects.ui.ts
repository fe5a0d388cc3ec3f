/*
 * Turns the page's actions into requests and the server's read-model updates into confirmed
 * decisions. A sent decision is posted, and the matching update then yields the accepted or
 * declined action. If no request for the record follows a successful post within five seconds, the
 * record is fetched instead.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, mergeMap, Observable, switchMap, takeUntil, timer } from 'rxjs';
import { APP_RESET_ACTION } from '@lumra-app/appstart/actions';
import { AuthLogoutAction } from '@lumra-app/auth';
import { getBenutzer } from 'app/operativ/app-state/app.state.reducer';
import { ofReadModel } from 'app/shared/read-model';
import * as op from '@lumra-app/clients/benutzerverwaltung';
import * as ui from './nutzungsbedingungen.actions.ui';

/** Only the server's confirmation completes a decision; it may come when the user has long left the screen. */
@Injectable()
export class NutzungsbedingungenPageUiEffects {
  /**
   * Must be set before the effects below, which use it as soon as they are created.
   */
  private readonly actions$ = inject(Actions);
  private readonly benutzer = inject(Store).selectSignal(getBenutzer);

  /**
   * The time is the device's clock at the moment of sending, written in UTC.
   */
  readonly senden$ = createEffect(() =>
    this.actions$.pipe(
      ofType<ui.NutzungsbedingungenSendenAction>(ui.NUTZUNGSBEDINGUNGEN_SENDEN_ACTION),
      map(
        ({ akzeptiert }) =>
          new op.PostNutzungsbedingungenAction({ ist_akzeptiert: akzeptiert, zeitpunkt_utc: new Date().toISOString() }),
      ),
    ),
  );

  /**
   * Declining signs the user out, but only once it is confirmed.
   */
  readonly abgelehnt = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.NUTZUNGSBEDINGUNGEN_ABGELEHNT_ACTION),
      map(() => new AuthLogoutAction()),
    ),
  );

  readonly nutzungbedingenLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.NUTZUNGSBEDINGUNGEN_BENUTZER_NUTZUNGS_BEDINGUNGEN_LADEN_UI),
      map(() => new op.GetBenutzerNutzungsbedingungenAction()),
    ),
  );

  /** While the hub is away no confirmation comes. The record tells as well what became of the decision. */
  readonly ohneBestaetigung$ = createEffect(() =>
    this.actions$.pipe(
      ofType(op.POST_NUTZUNGSBEDINGUNGEN_ERFOLGREICH),
      switchMap(() =>
        timer(5000).pipe(takeUntil(this.actions$.pipe(ofType(op.GET_BENUTZER_NUTZUNGSBEDINGUNGEN, APP_RESET_ACTION)))),
      ),
      map(() => new op.GetBenutzerNutzungsbedingungenAction()),
    ),
  );

  /**
   * The request for the record also ends a running wait in `ohneBestaetigung$`.
   */
  readonly wsBenutzerNutzungsbedingungenAkzeptiert$ = createEffect(() =>
    this.bestaetigung('AKZEPTIERT').pipe(
      mergeMap(() => [new ui.NutzungsbedingungenAkzeptiertAction(), new op.GetBenutzerNutzungsbedingungenAction()]),
    ),
  );

  readonly wsBenutzerNutzungsbedingungenAbgelehnt$ = createEffect(() =>
    this.bestaetigung('ABGELEHNT').pipe(map(() => new ui.NutzungsbedingungenAbgelehntAction())),
  );

  /**
   * The reason is compared in upper case and as a part, so "akzeptiert" matches `AKZEPTIERT`.
   * Updates for other users are dropped. The check for an id is needed because without a loaded
   * user two undefined ids would count as equal.
   */
  private bestaetigung(reason: string): Observable<unknown> {
    const { BENUTZER_ENTITY, BENUTZER_ENTITY_PART_NUTZUNGS_BEDINGUNGEN } = op.BenutzerverwaltungEntityTypes;
    return this.actions$.pipe(
      ofReadModel(BENUTZER_ENTITY, BENUTZER_ENTITY_PART_NUTZUNGS_BEDINGUNGEN),
      filter((update) => update.reason.toUpperCase().includes(reason)),
      filter(({ entity }) => !!entity['benutzer_id'] && entity['benutzer_id'] === this.benutzer()?.benutzer_id),
    );
  }
}
