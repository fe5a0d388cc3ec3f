// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_COUNTER2,
  type GetIncidentsCounter2Action,
  GetIncidentsCounter2ErfolgreichAction,
  GetIncidentsCounter2FehlerAction,
} from './actions.query.incidents-counter2';

/**
 * Connects the GET_INCIDENTS_COUNTER2 action to the counter request for one veranstaltung_id and
 * turns the outcome into an Erfolgreich or a Fehler action.
 */
@Injectable()
export class IncidentsIncidentsCounter2Effects {
  readonly IncidentsCounter2$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_COUNTER2,
      IncidentsQueryService,
      ({ veranstaltung_id, optPayload }: GetIncidentsCounter2Action) => ({
        request: (service) => service.getIncidentsCounter2(veranstaltung_id),
        // The id and optPayload are taken from the triggering action, not from the response, so a
        // reducer can tell which veranstaltung_id the payload belongs to.
        success: (payload) => new GetIncidentsCounter2ErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetIncidentsCounter2FehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
