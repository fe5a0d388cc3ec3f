// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_BILD_HINZUFUEGEN,
  type PostIncidentBildHinzufuegenAction,
  PostIncidentBildHinzufuegenErfolgreichAction,
  PostIncidentBildHinzufuegenFehlerAction,
} from './actions.command.incident-bild-hinzufuegen';

/**
 * Ties the POST_INCIDENT_BILD_HINZUFUEGEN action to the postIncidentBildHinzufuegen call of
 * IncidentsCommandService. The mapper takes incidentBildRequest and optPayload out of the action,
 * and its callbacks close over them, so both outcome actions carry them back beside the response
 * or the error.
 */
@Injectable()
export class IncidentsIncidentBildHinzufuegenEffects {
  readonly IncidentBildHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_BILD_HINZUFUEGEN,
      IncidentsCommandService,
      ({ incidentBildRequest, optPayload }: PostIncidentBildHinzufuegenAction) => ({
        // optPayload is not passed to the service; it just travels on to the outcome actions.
        request: (service) => service.postIncidentBildHinzufuegen(incidentBildRequest),
        success: (payload) =>
          new PostIncidentBildHinzufuegenErfolgreichAction(payload, incidentBildRequest, optPayload),
        failure: (error) => new PostIncidentBildHinzufuegenFehlerAction(error, incidentBildRequest, optPayload),
      }),
    ),
  );
}
