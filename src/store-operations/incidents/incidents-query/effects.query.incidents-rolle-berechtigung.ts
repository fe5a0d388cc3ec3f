// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsQueryService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_ROLLE_BERECHTIGUNG,
  type GetIncidentsRolleBerechtigungAction,
  GetIncidentsRolleBerechtigungErfolgreichAction,
  GetIncidentsRolleBerechtigungFehlerAction,
} from './actions.query.incidents-rolle-berechtigung';

/**
 * Loads the Berechtigung data for one rolle_id when GET_INCIDENTS_ROLLE_BERECHTIGUNG is
 * dispatched, and reports the outcome as an Erfolgreich or a Fehler action.
 */
@Injectable()
export class IncidentsIncidentsRolleBerechtigungEffects {
  readonly IncidentsRolleBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_ROLLE_BERECHTIGUNG,
      IncidentsQueryService,
      ({ rolle_id, optPayload }: GetIncidentsRolleBerechtigungAction) => ({
        request: (service) => service.getIncidentsRolleBerechtigung(rolle_id),
        success: (payload) => new GetIncidentsRolleBerechtigungErfolgreichAction(payload, rolle_id, optPayload),
        // The error takes the first position, where the success action has the response. The
        // rolle_id follows in both, so a failed load can still be matched to its role.
        failure: (error) => new GetIncidentsRolleBerechtigungFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
