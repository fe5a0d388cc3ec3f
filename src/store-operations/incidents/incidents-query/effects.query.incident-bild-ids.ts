// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_BILD_IDS,
  type GetIncidentBildIdsAction,
  GetIncidentBildIdsErfolgreichAction,
  GetIncidentBildIdsFehlerAction,
} from './actions.query.incident-bild-ids';

/**
 * Loads the ids of the images belonging to one incident when GET_INCIDENT_BILD_IDS is dispatched,
 * and answers with a success or failure action for the same incident_id.
 */
@Injectable()
export class IncidentsIncidentBildIdsEffects {
  readonly IncidentBildIds$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_BILD_IDS,
      IncidentsQueryService,
      ({ incident_id, optPayload }: GetIncidentBildIdsAction) => ({
        // optPayload is not sent to the service; it is merely copied into the answer for whoever
        // started the load.
        request: (service) => service.getIncidentBildIds(incident_id),
        success: (payload) => new GetIncidentBildIdsErfolgreichAction(payload, incident_id, optPayload),
        failure: (error) => new GetIncidentBildIdsFehlerAction(error, incident_id, optPayload),
      }),
    ),
  );
}
