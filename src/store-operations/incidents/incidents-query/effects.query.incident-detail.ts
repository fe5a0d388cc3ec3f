// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_DETAIL,
  type GetIncidentDetailAction,
  GetIncidentDetailErfolgreichAction,
  GetIncidentDetailFehlerAction,
} from './actions.query.incident-detail';

/**
 * Loads the detail of one incident when GET_INCIDENT_DETAIL is dispatched, and answers with
 * GetIncidentDetailErfolgreichAction or GetIncidentDetailFehlerAction.
 */
@Injectable()
export class IncidentsIncidentDetailEffects {
  readonly IncidentDetail$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_DETAIL,
      IncidentsQueryService,
      ({ incident_id, optPayload }: GetIncidentDetailAction) => ({
        // For an action with incident_id '42' this calls getIncidentDetail('42'); the '42' then
        // goes into the answer as second argument, after the payload or error.
        request: (service) => service.getIncidentDetail(incident_id),
        success: (payload) => new GetIncidentDetailErfolgreichAction(payload, incident_id, optPayload),
        failure: (error) => new GetIncidentDetailFehlerAction(error, incident_id, optPayload),
      }),
    ),
  );
}
