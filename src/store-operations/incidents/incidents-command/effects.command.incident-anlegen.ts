// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_ANLEGEN,
  type PostIncidentAnlegenAction,
  PostIncidentAnlegenErfolgreichAction,
  PostIncidentAnlegenFehlerAction,
} from './actions.command.incident-anlegen';

/**
 * Sends the command that creates an incident from a description request and publishes the result
 * as an action.
 */
@Injectable()
export class IncidentsIncidentAnlegenEffects {
  readonly IncidentAnlegen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_ANLEGEN,
      IncidentsCommandService,
      ({ incidentBeschreibungRequest, optPayload }: PostIncidentAnlegenAction) => ({
        request: (service) => service.postIncidentAnlegen(incidentBeschreibungRequest),
        // `optPayload` comes back untouched, which gives the dispatcher a way to recognise its own
        // command, as a new incident may have no identifier yet when the trigger is sent.
        success: (payload) =>
          new PostIncidentAnlegenErfolgreichAction(payload, incidentBeschreibungRequest, optPayload),
        failure: (error) => new PostIncidentAnlegenFehlerAction(error, incidentBeschreibungRequest, optPayload),
      }),
    ),
  );
}
