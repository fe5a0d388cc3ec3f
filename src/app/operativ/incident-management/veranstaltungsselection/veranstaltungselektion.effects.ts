/*
 * Fetches the events for the dialog and writes the selection to localStorage, from where the
 * reducer reads it at the next start.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map, tap } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import * as ui from './veranstaltungselektion.actions.ui';
import {
  getNurVeranstaltungenMitOffenenIncidents,
  getPageSaveState,
  VERANSTALTUNGSELEKTION_KEY,
} from './veranstaltungselektion.reducer';

@Injectable()
export class VeranstaltungselektionEffectsPage {
  private readonly actions$ = inject(Actions);
  private readonly store = inject(Store);
  private readonly nurMitIncidents = this.store.selectSignal(getNurVeranstaltungenMitOffenenIncidents);

  /**
   * The filter is read when the action arrives, so a change to it has to be dispatched before the
   * refresh. The false says that not only active events are wanted; pageReducer would ignore such
   * a request.
   */
  readonly pageResetVeranstaltungsselektion$ = createEffect(() =>
    this.actions$.pipe(
      ofType(ui.PAGE_STATE_RESET, ui.REFRESH_DATA),
      map(() => new op.GetVeranstaltungenAction(false, this.nurMitIncidents())),
    ),
  );

  /**
   * Writes once on start and then after each change. Without dispatch: false NgRx would take the
   * emitted selection for an action.
   */
  readonly speichern$ = createEffect(
    () =>
      this.store
        .select(getPageSaveState)
        .pipe(tap((selektion) => localStorage.setItem(VERANSTALTUNGSELEKTION_KEY, JSON.stringify(selektion)))),
    { dispatch: false },
  );
}
