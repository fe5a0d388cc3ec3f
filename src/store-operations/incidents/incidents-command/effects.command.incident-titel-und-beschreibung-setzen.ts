// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN,
  type PostIncidentTitelUndBeschreibungSetzenAction,
  PostIncidentTitelUndBeschreibungSetzenErfolgreichAction,
  PostIncidentTitelUndBeschreibungSetzenFehlerAction,
} from './actions.command.incident-titel-und-beschreibung-setzen';

/**
 * Feeds the incidentBeschreibungRequest of a POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN action to
 * postIncidentTitelUndBeschreibungSetzen and converts the result into an outcome action. Title and
 * description travel in one request object, so they share one call and one outcome.
 */
@Injectable()
export class IncidentsIncidentTitelUndBeschreibungSetzenEffects {
  readonly IncidentTitelUndBeschreibungSetzen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN,
      IncidentsCommandService,
      ({ incidentBeschreibungRequest, optPayload }: PostIncidentTitelUndBeschreibungSetzenAction) => ({
        request: (service) => service.postIncidentTitelUndBeschreibungSetzen(incidentBeschreibungRequest),
        // The payload is the service's response, while incidentBeschreibungRequest is what was
        // sent; a reducer that needs the submitted values reads the second.
        success: (payload) =>
          new PostIncidentTitelUndBeschreibungSetzenErfolgreichAction(payload, incidentBeschreibungRequest, optPayload),
        failure: (error) =>
          new PostIncidentTitelUndBeschreibungSetzenFehlerAction(error, incidentBeschreibungRequest, optPayload),
      }),
    ),
  );
}
