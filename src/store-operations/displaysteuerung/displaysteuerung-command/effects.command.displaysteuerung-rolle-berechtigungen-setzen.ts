// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungCommandService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN,
  type PostDisplaysteuerungRolleBerechtigungenSetzenAction,
  PostDisplaysteuerungRolleBerechtigungenSetzenErfolgreichAction,
  PostDisplaysteuerungRolleBerechtigungenSetzenFehlerAction,
} from './actions.command.displaysteuerung-rolle-berechtigungen-setzen';

/**
 * Turns a dispatched request to set role permissions into a call on the command service and maps
 * the result to a success or failure action. The mapping function runs per action, so request,
 * success and failure all close over the same request object and optPayload.
 */
@Injectable()
export class DisplaysteuerungDisplaysteuerungRolleBerechtigungenSetzenEffects {
  readonly DisplaysteuerungRolleBerechtigungenSetzen$ = createEffect(() =>
    storeOperation(
      POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN,
      DisplaysteuerungCommandService,
      ({
        displaysteuerungRolleBerechtigungenRequest,
        optPayload,
      }: PostDisplaysteuerungRolleBerechtigungenSetzenAction) => ({
        // The request object is handed over as it stands; nothing is checked or reshaped between
        // the action and the service.
        request: (service) =>
          service.postDisplaysteuerungRolleBerechtigungenSetzen(displaysteuerungRolleBerechtigungenRequest),
        success: (payload) =>
          new PostDisplaysteuerungRolleBerechtigungenSetzenErfolgreichAction(
            payload,
            displaysteuerungRolleBerechtigungenRequest,
            optPayload,
          ),
        // Argument order matters: the error comes first and lands in the action's payload field,
        // ahead of the echoed request.
        failure: (error) =>
          new PostDisplaysteuerungRolleBerechtigungenSetzenFehlerAction(
            error,
            displaysteuerungRolleBerechtigungenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
