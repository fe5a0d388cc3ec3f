/*
 * Answers the page's load action with a request for the incident counters of the selected events.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { map } from 'rxjs';
import { GetIncidentsCounter2Action } from '@lumra-app/clients/incidents';
import { PAGE_DATEN_LADEN } from './incident-main.actions.ui';
import { getSelectedVeranstaltungsIds } from './incident-main.reducer';

@Injectable()
export class VeranstaltungPageUiEffects {
  private readonly ids = inject(Store).selectSignal(getSelectedVeranstaltungsIds);

  /**
   * The ids are read when the action arrives, so a change of the selection alone sends nothing
   * from here.
   */
  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(
      ofType(PAGE_DATEN_LADEN),
      map(() => new GetIncidentsCounter2Action(this.ids())),
    ),
  );
}
