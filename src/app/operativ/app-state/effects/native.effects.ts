import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { concatLatestFrom } from '@ngrx/operators';
import { filter, mergeMap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import {
  GetVeranstaltungBerechtigungAction,
  GetVeranstaltungDeckblattAction,
  GetVeranstaltungenAktuelleAction,
} from '@lumra-app/clients/veranstaltungen';
import { NATIVE_RESUME } from 'app/native.actions';
import { getAktuelleVeranstaltung } from '../app.state.reducer';

/** The phone was in a pocket: what the chosen event shows may be old. */
@Injectable()
export class NativeEffects {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly authService = inject(AuthService);

  readonly nativeResume$ = createEffect(() =>
    this.actions$.pipe(
      ofType(NATIVE_RESUME),
      filter(() => this.authService.hasValidToken()),
      concatLatestFrom(() => this.store.select(getAktuelleVeranstaltung)),
      mergeMap(([, veranstaltung]) =>
        veranstaltung
          ? [
              new GetVeranstaltungenAktuelleAction(),
              new GetVeranstaltungDeckblattAction(veranstaltung.veranstaltung_id),
              new GetVeranstaltungBerechtigungAction(veranstaltung.veranstaltung_id),
            ]
          : [],
      ),
    ),
  );
}
