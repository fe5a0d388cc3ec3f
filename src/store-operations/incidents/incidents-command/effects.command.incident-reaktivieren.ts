// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_REAKTIVIEREN,
  type PostIncidentReaktivierenAction,
  PostIncidentReaktivierenErfolgreichAction,
  PostIncidentReaktivierenFehlerAction,
} from './actions.command.incident-reaktivieren';

/**
 * Passes the incidentRequest of a POST_INCIDENT_REAKTIVIEREN action to postIncidentReaktivieren
 * and emits the outcome as an action through the NgRx effect.
 */
@Injectable()
export class IncidentsIncidentReaktivierenEffects {
  /**
   * The outcome types must differ from the triggering type. An effect that emitted its own trigger
   * would start itself again without end, because emitted actions are dispatched by default.
   */
  readonly IncidentReaktivieren$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_REAKTIVIEREN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentReaktivierenAction) => ({
        request: (service) => service.postIncidentReaktivieren(incidentRequest),
        success: (payload) => new PostIncidentReaktivierenErfolgreichAction(payload, incidentRequest, optPayload),
        failure: (error) => new PostIncidentReaktivierenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
