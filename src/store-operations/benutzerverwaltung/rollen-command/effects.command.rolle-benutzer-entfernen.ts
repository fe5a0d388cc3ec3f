// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_BENUTZER_ENTFERNEN,
  type PostRolleBenutzerEntfernenAction,
  PostRolleBenutzerEntfernenErfolgreichAction,
  PostRolleBenutzerEntfernenFehlerAction,
} from './actions.command.rolle-benutzer-entfernen';

/**
 * Connects the action for removing a user from a role to the service call. For each action,
 * storeOperation receives callbacks for the request, its success and its failure, and all three
 * share the destructured rolleBenutzerRequest. The result actions therefore name the same request
 * that was sent.
 */
@Injectable()
export class BenutzerverwaltungRolleBenutzerEntfernenEffects {
  readonly RolleBenutzerEntfernen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_BENUTZER_ENTFERNEN,
      RollenCommandService,
      ({ rolleBenutzerRequest, optPayload }: PostRolleBenutzerEntfernenAction) => ({
        request: (service) => service.postRolleBenutzerEntfernen(rolleBenutzerRequest),
        // Argument order matters: the response comes first, then the request, then the caller's
        // optPayload.
        success: (payload) =>
          new PostRolleBenutzerEntfernenErfolgreichAction(payload, rolleBenutzerRequest, optPayload),
        failure: (error) => new PostRolleBenutzerEntfernenFehlerAction(error, rolleBenutzerRequest, optPayload),
      }),
    ),
  );
}
