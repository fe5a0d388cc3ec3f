import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { EffectsModule } from '@ngrx/effects';
import { Action, ActionReducerMap, ScannedActionsSubject, Store, StoreModule } from '@ngrx/store';
import type { IncidentDetail } from '@lumra-app/clients/incidents';
import { WsReadModelUpdatedAction } from 'app/websocket.actions';

export const incident = (incident_id: string, angaben: Partial<IncidentDetail> = {}) =>
  ({ incident_id, veranstaltung_id: 'V', titel: `Titel ${incident_id}`, ...angaben }) as IncidentDetail;

/** A screen's slice with its handlers. What they dispatch to the server's module stays where a test can see it. */
export function incidentStore(feature: string, reducers: unknown, handlers: Type<unknown>[]) {
  TestBed.configureTestingModule({
    imports: [
      StoreModule.forRoot(),
      StoreModule.forFeature(feature, reducers as ActionReducerMap<object>),
      EffectsModule.forRoot(handlers),
    ],
  });
  const store = TestBed.inject(Store);
  let gesendet: Action[] = [];
  TestBed.inject(ScannedActionsSubject).subscribe((action) => {
    if (action.type.startsWith('[IncidentsModul]')) {
      gesendet.push(action);
    }
  });
  /** Gives what the handlers answer to the last of the actions. */
  const dispatch = (...actions: Action[]) => {
    for (const action of actions) {
      gesendet = [];
      store.dispatch(action);
    }
    return gesendet.filter((action) => action !== actions.at(-1));
  };
  const melden = (entity_type: string, entity_part: string | null, entity: string) =>
    dispatch(new WsReadModelUpdatedAction({ entity_type, entity_part, entity }));
  return { store, dispatch, melden };
}
