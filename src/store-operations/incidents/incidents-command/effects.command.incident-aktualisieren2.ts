// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_AKTUALISIEREN2,
  type PostIncidentAktualisieren2Action,
  PostIncidentAktualisieren2ErfolgreichAction,
  PostIncidentAktualisieren2FehlerAction,
} from './actions.command.incident-aktualisieren2';

/**
 * Handles the second update command, which has its own trigger, request type and service method.
 * It runs independently of the effect without the 2, so dispatching one trigger does not start the
 * other request.
 */
@Injectable()
export class IncidentsIncidentAktualisieren2Effects {
  readonly IncidentAktualisieren2$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_AKTUALISIEREN2,
      IncidentsCommandService,
      ({ incidentAktualisieren2Request, optPayload }: PostIncidentAktualisieren2Action) => ({
        // The suffix must match in action, request field and service method; mixing the variants
        // would send the wrong request shape.
        request: (service) => service.postIncidentAktualisieren2(incidentAktualisieren2Request),
        success: (payload) =>
          new PostIncidentAktualisieren2ErfolgreichAction(payload, incidentAktualisieren2Request, optPayload),
        failure: (error) =>
          new PostIncidentAktualisieren2FehlerAction(error, incidentAktualisieren2Request, optPayload),
      }),
    ),
  );
}
