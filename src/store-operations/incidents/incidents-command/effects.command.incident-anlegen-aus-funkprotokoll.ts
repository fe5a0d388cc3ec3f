// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL,
  type PostIncidentAnlegenAusFunkprotokollAction,
  PostIncidentAnlegenAusFunkprotokollErfolgreichAction,
  PostIncidentAnlegenAusFunkprotokollFehlerAction,
} from './actions.command.incident-anlegen-aus-funkprotokoll';

/**
 * Creates an incident from a radio log entry by sending the trigger's request to the command
 * service. The response or error returns as an action, together with the request it belongs to.
 */
@Injectable()
export class IncidentsIncidentAnlegenAusFunkprotokollEffects {
  readonly IncidentAnlegenAusFunkprotokoll$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL,
      IncidentsCommandService,
      ({ incidentFunkprotokollRequest, optPayload }: PostIncidentAnlegenAusFunkprotokollAction) => ({
        request: (service) => service.postIncidentAnlegenAusFunkprotokoll(incidentFunkprotokollRequest),
        // The response is passed on unchanged as `payload`. The request goes with it, so a reducer
        // can link the new incident to the log entry it came from.
        success: (payload) =>
          new PostIncidentAnlegenAusFunkprotokollErfolgreichAction(payload, incidentFunkprotokollRequest, optPayload),
        failure: (error) =>
          new PostIncidentAnlegenAusFunkprotokollFehlerAction(error, incidentFunkprotokollRequest, optPayload),
      }),
    ),
  );
}
