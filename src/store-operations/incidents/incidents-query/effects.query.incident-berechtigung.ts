// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENT_BERECHTIGUNG,
  type GetIncidentBerechtigungAction,
  GetIncidentBerechtigungErfolgreichAction,
  GetIncidentBerechtigungFehlerAction,
} from './actions.query.incident-berechtigung';

/**
 * Loads the permissions for one incident when GET_INCIDENT_BERECHTIGUNG is dispatched, and reports
 * the result or the error as a new action that repeats the incident_id.
 */
@Injectable()
export class IncidentsIncidentBerechtigungEffects {
  /**
   * createEffect is used without dispatch: false, so NgRx dispatches the actions this stream
   * emits, which is how the answer gets to the reducers.
   */
  readonly IncidentBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_INCIDENT_BERECHTIGUNG,
      IncidentsQueryService,
      ({ incident_id, optPayload }: GetIncidentBerechtigungAction) => ({
        request: (service) => service.getIncidentBerechtigung(incident_id),
        success: (payload) => new GetIncidentBerechtigungErfolgreichAction(payload, incident_id, optPayload),
        failure: (error) => new GetIncidentBerechtigungFehlerAction(error, incident_id, optPayload),
      }),
    ),
  );
}
