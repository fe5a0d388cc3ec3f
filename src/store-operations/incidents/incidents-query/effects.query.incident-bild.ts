// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_BILD,
  type GetIncidentBildAction,
  GetIncidentBildErfolgreichAction,
  GetIncidentBildFehlerAction,
} from './actions.query.incident-bild';

/**
 * Requests one image of an incident when GET_INCIDENT_BILD is dispatched, and answers with an
 * action that repeats incident_id and bild_id.
 */
@Injectable()
export class IncidentsIncidentBildEffects {
  readonly IncidentBild$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_BILD,
      IncidentsQueryService,
      ({ incident_id, bild_id, optPayload }: GetIncidentBildAction) => ({
        request: (service) => service.getIncidentBild(incident_id, bild_id),
        // Takes no payload, so a reducer learns that the request succeeded but gets no image data;
        // the failure action does carry its error.
        success: () => new GetIncidentBildErfolgreichAction(incident_id, bild_id, optPayload),
        failure: (error) => new GetIncidentBildFehlerAction(error, incident_id, bild_id, optPayload),
      }),
    ),
  );
}
