// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_OK_ERFASSEN,
  type PostIncidentOkErfassenAction,
  PostIncidentOkErfassenErfolgreichAction,
  PostIncidentOkErfassenFehlerAction,
} from './actions.command.incident-ok-erfassen';

/**
 * Links POST_INCIDENT_OK_ERFASSEN to postIncidentOkErfassen, passing incidentRequest to the
 * service and both incidentRequest and optPayload to the outcome action.
 */
@Injectable()
export class IncidentsIncidentOkErfassenEffects {
  readonly IncidentOkErfassen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_OK_ERFASSEN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentOkErfassenAction) => ({
        // The service arrives as a parameter because storeOperation is given the class
        // IncidentsCommandService rather than an instance; this class injects nothing itself.
        request: (service) => service.postIncidentOkErfassen(incidentRequest),
        success: (payload) => new PostIncidentOkErfassenErfolgreichAction(payload, incidentRequest, optPayload),
        failure: (error) => new PostIncidentOkErfassenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
