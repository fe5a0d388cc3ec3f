// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleCommandService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN,
  type PostEinlasskontrolleRolleBerechtigungSetzenAction,
  PostEinlasskontrolleRolleBerechtigungSetzenErfolgreichAction,
  PostEinlasskontrolleRolleBerechtigungSetzenFehlerAction,
} from './actions.command.einlasskontrolle-rolle-berechtigung-setzen';

@Injectable()
export class EinlasskontrolleEinlasskontrolleRolleBerechtigungSetzenEffects {
  /**
   * A POST may change data on the server, so dispatching the triggering action twice is not as
   * harmless as reloading a list. The result is dispatched back into the store by createEffect.
   */
  readonly EinlasskontrolleRolleBerechtigungSetzen$ = createEffect(() =>
    storeOperation(
      POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN,
      EinlasskontrolleCommandService,
      ({ einlasskontrolleRolleOptionenRequest, optPayload }: PostEinlasskontrolleRolleBerechtigungSetzenAction) => ({
        // Passes the body from the action straight to the client, with no check or copy in
        // between.
        request: (service) => service.postEinlasskontrolleRolleBerechtigungSetzen(einlasskontrolleRolleOptionenRequest),
        // The request from the closure goes back out with the response, so the reducer sees the
        // same object that was submitted.
        success: (payload) =>
          new PostEinlasskontrolleRolleBerechtigungSetzenErfolgreichAction(
            payload,
            einlasskontrolleRolleOptionenRequest,
            optPayload,
          ),
        // The error takes the payload position, and the request follows in the same place as on
        // success, so handlers read it alike in both cases.
        failure: (error) =>
          new PostEinlasskontrolleRolleBerechtigungSetzenFehlerAction(
            error,
            einlasskontrolleRolleOptionenRequest,
            optPayload,
          ),
      }),
    ),
  );
}
