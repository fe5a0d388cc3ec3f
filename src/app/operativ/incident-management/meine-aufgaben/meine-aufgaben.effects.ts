/*
 * Loads the task list when the page resets and again when an incident changes on the server side.
 * Both classes read the selected events at the moment of the action, so a request carries the
 * current choice.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map, mergeMap } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { ofReadModel } from 'app/shared/read-model';
import * as ui from './meine-aufgaben.actions.ui';
import { getSelectedVeranstaltungsIds } from './meine-aufgaben.reducer';

@Injectable()
export class MeineAufgabenPageUiEffects {
  private readonly ids = inject(Store).selectSignal(getSelectedVeranstaltungsIds);

  /**
   * One reset sends two requests, the list and the counter. createEffect calls its function at
   * once, so inject still works inside it.
   */
  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(ui.PAGE_STATE_RESET),
      mergeMap(() => [new op.GetMeineIncidents2Action(this.ids()), new op.GetIncidentsCounter2Action(this.ids())]),
    ),
  );
}

@Injectable()
export class MeineAufgabenPageWsEffects {
  private readonly ids = inject(Store).selectSignal(getSelectedVeranstaltungsIds);

  /**
   * A change to an incident reloads only the list, not the counter.
   */
  readonly wsIncident$ = createEffect(() =>
    inject(Actions).pipe(
      ofReadModel(op.IncidentsEntityTypes.INCIDENT_ENTITY),
      map(() => new op.GetMeineIncidents2Action(this.ids())),
    ),
  );
}
