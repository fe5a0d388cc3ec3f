/*
 * Loads the page's three sets of data anew, either when its state is reset or when the server
 * reports a change to an incident. Both effects end in the same operator, so access and selected
 * ids are treated alike.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, mergeMap, pipe } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { getZugriffIncidentManagement } from 'app/navi/navi.reducer';
import { ofReadModel } from 'app/shared/read-model';
import * as ui from './incident-leitzentrale.actions.ui';
import { getSelectedVeranstaltungsIds } from './incident-leitzentrale.reducer';

/** Loads everything on the screen, for those who work in the central control room. */
function laden() {
  // `inject` needs an injection context: call this only while an effect is being created.
  const store = inject(Store);
  const ids = store.selectSignal(getSelectedVeranstaltungsIds);
  const zugriff = store.selectSignal(getZugriffIncidentManagement);
  // Access and ids are read at each trigger. A trigger that comes before access is known is
  // dropped, not made up for later.
  return pipe(
    filter(() => !!zugriff()?.hat_zentrale_leitstand),
    mergeMap(() => [
      new op.GetZentraleEingang2Action(ids()),
      new op.GetZentraleListe2Action(ids()),
      new op.GetIncidentsCounter2Action(ids()),
    ]),
  );
}

@Injectable()
export class IncidentLeitzentralePageUiEffects {
  readonly datenLaden$ = createEffect(() => inject(Actions).pipe(ofType(ui.PAGE_STATE_RESET), laden()));
}

@Injectable()
export class IncidentLeitzentralePageWsEffects {
  readonly wsIncident$ = createEffect(() =>
    inject(Actions).pipe(ofReadModel(op.IncidentsEntityTypes.INCIDENT_ENTITY), laden()),
  );
}
