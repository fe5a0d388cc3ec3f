// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_ANLEGEN2,
  type PostIncidentAnlegen2Action,
  PostIncidentAnlegen2ErfolgreichAction,
  PostIncidentAnlegen2FehlerAction,
} from './actions.command.incident-anlegen2';

/**
 * Runs the second create command through its own request type and service method, separate from
 * the variant without the 2. The result is reported as a success or failure action.
 */
@Injectable()
export class IncidentsIncidentAnlegen2Effects {
  readonly IncidentAnlegen2$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_ANLEGEN2,
      IncidentsCommandService,
      ({ incidentAnlegen2Request, optPayload }: PostIncidentAnlegen2Action) => ({
        request: (service) => service.postIncidentAnlegen2(incidentAnlegen2Request),
        // `incidentAnlegen2Request` is captured from the trigger, so overlapping commands each
        // report their own request.
        success: (payload) => new PostIncidentAnlegen2ErfolgreichAction(payload, incidentAnlegen2Request, optPayload),
        failure: (error) => new PostIncidentAnlegen2FehlerAction(error, incidentAnlegen2Request, optPayload),
      }),
    ),
  );
}
