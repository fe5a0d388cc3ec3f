// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_NICHT_OK_ERFASSEN,
  type PostIncidentNichtOkErfassenAction,
  PostIncidentNichtOkErfassenErfolgreichAction,
  PostIncidentNichtOkErfassenFehlerAction,
} from './actions.command.incident-nicht-ok-erfassen';

/**
 * Maps a POST_INCIDENT_NICHT_OK_ERFASSEN action to postIncidentNichtOkErfassen and its outcome to
 * an Erfolgreich or Fehler action. The constant, the action type, the service method and both
 * outcome classes belong together; mixing in those of another operation would report the result
 * under the wrong type.
 */
@Injectable()
export class IncidentsIncidentNichtOkErfassenEffects {
  readonly IncidentNichtOkErfassen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_NICHT_OK_ERFASSEN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentNichtOkErfassenAction) => ({
        request: (service) => service.postIncidentNichtOkErfassen(incidentRequest),
        success: (payload) => new PostIncidentNichtOkErfassenErfolgreichAction(payload, incidentRequest, optPayload),
        // Turning the error into an action lets reducers handle a failed call like other state
        // changes.
        failure: (error) => new PostIncidentNichtOkErfassenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
