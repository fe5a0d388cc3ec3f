// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENT_UEBERNEHMEN,
  type PostIncidentUebernehmenAction,
  PostIncidentUebernehmenErfolgreichAction,
  PostIncidentUebernehmenFehlerAction,
} from './actions.command.incident-uebernehmen';

/**
 * Bridges POST_INCIDENT_UEBERNEHMEN and postIncidentUebernehmen: the request comes from the
 * action, and the response or error goes back out as an action.
 */
@Injectable()
export class IncidentsIncidentUebernehmenEffects {
  /**
   * Components need not call the service for this: they dispatch the action and watch for the two
   * outcome types, with optPayload available to recognise their own dispatch.
   */
  readonly IncidentUebernehmen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENT_UEBERNEHMEN,
      IncidentsCommandService,
      ({ incidentRequest, optPayload }: PostIncidentUebernehmenAction) => ({
        request: (service) => service.postIncidentUebernehmen(incidentRequest),
        success: (payload) => new PostIncidentUebernehmenErfolgreichAction(payload, incidentRequest, optPayload),
        failure: (error) => new PostIncidentUebernehmenFehlerAction(error, incidentRequest, optPayload),
      }),
    ),
  );
}
