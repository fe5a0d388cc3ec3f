// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_PINNWAND_AKTIVIEREN,
  type PostIncidentPinnwandAktivierenAction,
  PostIncidentPinnwandAktivierenErfolgreichAction,
  PostIncidentPinnwandAktivierenFehlerAction,
} from './actions.command.incident-pinnwand-aktivieren';

/**
 * Handles POST_INCIDENT_PINNWAND_AKTIVIEREN by calling postIncidentPinnwandAktivieren and
 * answering with a success or failure action. Activation has its own action type and service
 * method instead of a flag in the request, so the trigger alone decides the direction.
 */
@Injectable()
export class IncidentsIncidentPinnwandAktivierenEffects {
  readonly IncidentPinnwandAktivieren$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_PINNWAND_AKTIVIEREN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentPinnwandAktivierenAction) => ({
        request: (service) => service.postIncidentPinnwandAktivieren(incidentRequest),
        // The incident is identified by the echoed incidentRequest, so a reducer need not rely on
        // the response for it.
        success: (payload) => new PostIncidentPinnwandAktivierenErfolgreichAction(payload, incidentRequest, optPayload),
        failure: (error) => new PostIncidentPinnwandAktivierenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
