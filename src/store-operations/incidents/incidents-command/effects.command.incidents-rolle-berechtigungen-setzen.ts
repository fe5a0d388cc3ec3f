// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsCommandService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN,
  type PostIncidentsRolleBerechtigungenSetzenAction,
  PostIncidentsRolleBerechtigungenSetzenErfolgreichAction,
  PostIncidentsRolleBerechtigungenSetzenFehlerAction,
} from './actions.command.incidents-rolle-berechtigungen-setzen';

/**
 * Takes incidentsRolleBerechtigungenRequest from a POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN
 * action, hands it to postIncidentsRolleBerechtigungenSetzen and reports the outcome as an action.
 * Request and optPayload stay in the closure between call and outcome, so overlapping dispatches
 * do not mix up their data.
 */
@Injectable()
export class IncidentsIncidentsRolleBerechtigungenSetzenEffects {
  readonly IncidentsRolleBerechtigungenSetzen$ = createEffect(() =>
    storeOperation(
      POST_INCIDENTS_ROLLE_BERECHTIGUNGEN_SETZEN,
      IncidentsCommandService,
      ({ incidentsRolleBerechtigungenRequest, optPayload }: PostIncidentsRolleBerechtigungenSetzenAction) => ({
        request: (service) => service.postIncidentsRolleBerechtigungenSetzen(incidentsRolleBerechtigungenRequest),
        // Argument order matters: response, request, optPayload. As optPayload comes last, leaving
        // it out here would lose the dispatcher's context on success while failures still carried
        // it.
        success: (payload) =>
          new PostIncidentsRolleBerechtigungenSetzenErfolgreichAction(
            payload,
            incidentsRolleBerechtigungenRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostIncidentsRolleBerechtigungenSetzenFehlerAction(
            error,
            incidentsRolleBerechtigungenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
