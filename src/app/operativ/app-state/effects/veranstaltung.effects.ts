import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { concatLatestFrom } from '@ngrx/operators';
import { filter, map, mergeMap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import {
  GetVeranstaltungDeckblattAction,
  GetVeranstaltungenAktuelleAction,
  GetVeranstaltungMitteilungBerechtigungAction,
} from '@lumra-app/clients/veranstaltungen';
import {
  AKTUELLE_VERANSTALTUNG_SETZEN,
  AktuelleVeranstaltungSetzenAction,
  PAGE_DATEN_LADEN,
} from '../actions/veranstaltung.actions';
import { getAktuelleVeranstaltung } from '../app.state.reducer';

/** Loads the data of the chosen event when it is chosen and when a screen asks for it anew. */
@Injectable()
export class VeranstaltungEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly authService = inject(AuthService);

  readonly veranstaltungGewaehlt$ = createEffect(() =>
    this.actions$.pipe(
      ofType<AktuelleVeranstaltungSetzenAction>(AKTUELLE_VERANSTALTUNG_SETZEN),
      map(({ payload }) => payload?.veranstaltung_id),
      filter((id) => !!id),
      mergeMap((id) => [
        new GetVeranstaltungDeckblattAction(id!),
        new GetVeranstaltungMitteilungBerechtigungAction(id!),
      ]),
    ),
  );

  readonly veranstaltungNeuLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(PAGE_DATEN_LADEN),
      filter(() => this.authService.hasValidToken()),
      concatLatestFrom(() => this.store.select(getAktuelleVeranstaltung)),
      mergeMap(([, veranstaltung]) =>
        veranstaltung
          ? [
              new GetVeranstaltungDeckblattAction(veranstaltung.veranstaltung_id),
              new GetVeranstaltungMitteilungBerechtigungAction(veranstaltung.veranstaltung_id),
            ]
          : [],
      ),
    ),
  );

  readonly aktuelleNeuLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(PAGE_DATEN_LADEN),
      filter(() => this.authService.hasValidToken()),
      map(() => new GetVeranstaltungenAktuelleAction()),
    ),
  );
}
