/*
 * Turns events on the department's control room page into requests for its data. A reset, a newly
 * set department and a change reported for incidents all end in the same three requests: incoming
 * incidents, list and counter. Without a department none of them goes out.
 */
import { inject, Injectable } from '@angular/core';
import { Actions, createEffect, ofType } from '@ngrx/effects';
import { Store } from '@ngrx/store';
import { filter, map, mergeMap, pipe } from 'rxjs';
import * as op from '@lumra-app/clients/incidents';
import { ofReadModel } from 'app/shared/read-model';
import * as ui from './incident-abteilungsleitstelle.actions.ui';
import { getAbteilung, getSelectedVeranstaltungsIds } from './incident-abteilungsleitstelle.reducer';

/** Loads everything on the screen, once a department is chosen. */
function laden() {
  // inject works here only because laden is called while the effect fields are being initialised.
  const store = inject(Store);
  const ids = store.selectSignal(getSelectedVeranstaltungsIds);
  const abteilung = store.selectSignal(getAbteilung);
  // The signals are read when an action arrives; the reducers have run by then, so a department
  // just set is already the one loaded.
  return pipe(
    map(() => abteilung()?.funktionsbereich_id),
    filter((id) => !!id),
    mergeMap((id) => [
      new op.GetAbteilungEingang2Action(id!, ids()),
      new op.GetAbteilungListe2Action(id!, ids()),
      new op.GetIncidentsCounter2Action(ids()),
    ]),
  );
}

@Injectable()
export class IncidentAbteilungsleitstellePageUiEffects {
  readonly datenLaden$ = createEffect(() =>
    inject(Actions).pipe(ofType(ui.PAGE_STATE_RESET, ui.SETZE_ABTEILUNG), laden()),
  );
}

@Injectable()
export class IncidentAbteilungsleitstellePageWsEffects {
  readonly wsIncident$ = createEffect(() =>
    inject(Actions).pipe(ofReadModel(op.IncidentsEntityTypes.INCIDENT_ENTITY), laden()),
  );
}
