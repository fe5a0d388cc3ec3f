/*
 * Sends the queries for the chosen event and, in a stream of its own, the one for the list of
 * current events. Choosing an event starts the first stream; PAGE_DATEN_LADEN can start both,
 * provided that the token is valid.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { filter, map, merge, mergeMap } from 'rxjs';
import { AuthService } from '@lumra-app/auth';
import * as op from '@lumra-app/clients/veranstaltungen';
import { PAGE_DATEN_LADEN } from '../actions/veranstaltung.actions';
import { VeranstaltungAnlass } from '../veranstaltung-anlass.service';

/** Loads the data of the chosen event when it is chosen and when a screen asks for it anew. */
@Injectable()
export class VeranstaltungEffects {
  private readonly actions$ = inject(Actions);
  private readonly anlass = inject(VeranstaltungAnlass);
  private readonly authService = inject(AuthService);

  /**
   * A choice brings the id in its own payload, while the page's request takes it from the store.
   */
  readonly veranstaltungLaden$ = createEffect(() =>
    merge(
      this.anlass.gewaehlt$,
      this.anlass.aktion(PAGE_DATEN_LADEN).pipe(filter(() => this.authService.hasValidToken())),
    ).pipe(
      mergeMap((id) => [
        new op.GetVeranstaltungDeckblattAction(id),
        new op.GetVeranstaltungMitteilungBerechtigungAction(id),
      ]),
    ),
  );

  /**
   * Listens to actions$ and not to anlass, so the list loads even while no event is chosen.
   */
  readonly aktuelleLaden$ = createEffect(() =>
    this.actions$.pipe(
      ofType(PAGE_DATEN_LADEN),
      filter(() => this.authService.hasValidToken()),
      map(() => new op.GetVeranstaltungenAktuelleAction()),
    ),
  );
}
