// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_BILD_ENTFERNEN,
  type PostIncidentBildEntfernenAction,
  PostIncidentBildEntfernenErfolgreichAction,
  PostIncidentBildEntfernenFehlerAction,
} from './actions.command.incident-bild-entfernen';

/**
 * Asks the command service to remove an image from an incident and reports the outcome to the
 * store.
 */
@Injectable()
export class IncidentsIncidentBildEntfernenEffects {
  readonly IncidentBildEntfernen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_BILD_ENTFERNEN,
      IncidentsCommandService,
      ({ incidentBildRequest, optPayload }: PostIncidentBildEntfernenAction) => ({
        request: (service) => service.postIncidentBildEntfernen(incidentBildRequest),
        // The removal is confirmed here, after the service has answered. A reducer that drops the
        // image on this action, not on the trigger, has nothing to restore if the request fails.
        success: (payload) => new PostIncidentBildEntfernenErfolgreichAction(payload, incidentBildRequest, optPayload),
        failure: (error) => new PostIncidentBildEntfernenFehlerAction(error, incidentBildRequest, optPayload),
      }),
    ),
  );
}
