// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_ABGEBEN,
  type PostIncidentAbgebenAction,
  PostIncidentAbgebenErfolgreichAction,
  PostIncidentAbgebenFehlerAction,
} from './actions.command.incident-abgeben';

/**
 * Runs the command for handing over an incident: the trigger's request goes to the command
 * service, and the answer comes back as a success or failure action.
 */
@Injectable()
export class IncidentsIncidentAbgebenEffects {
  readonly IncidentAbgeben$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_ABGEBEN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentAbgebenAction) => ({
        // This is a callback, so building the object sends nothing; the call happens when
        // `storeOperation` supplies the service.
        request: (service) => service.postIncidentAbgeben(incidentRequest),
        success: (payload) => new PostIncidentAbgebenErfolgreichAction(payload, incidentRequest, optPayload),
        failure: (error) => new PostIncidentAbgebenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
