// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_BENUTZER_HINZUFUEGEN,
  type PostRolleBenutzerHinzufuegenAction,
  PostRolleBenutzerHinzufuegenErfolgreichAction,
  PostRolleBenutzerHinzufuegenFehlerAction,
} from './actions.command.rolle-benutzer-hinzufuegen';

/**
 * Connects the action for adding one user to a role with its service call. The function passed to
 * storeOperation unpacks the action once, and the callbacks for request, success and failure reuse
 * those values. Whoever handles the outcome gets the original request and optPayload back.
 */
@Injectable()
export class BenutzerverwaltungRolleBenutzerHinzufuegenEffects {
  readonly RolleBenutzerHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_BENUTZER_HINZUFUEGEN,
      RollenCommandService,
      ({ rolleBenutzerRequest, optPayload }: PostRolleBenutzerHinzufuegenAction) => ({
        request: (service) => service.postRolleBenutzerHinzufuegen(rolleBenutzerRequest),
        // The payload is passed on as received; nothing here maps or checks the response.
        success: (payload) =>
          new PostRolleBenutzerHinzufuegenErfolgreichAction(payload, rolleBenutzerRequest, optPayload),
        failure: (error) => new PostRolleBenutzerHinzufuegenFehlerAction(error, rolleBenutzerRequest, optPayload),
      }),
    ),
  );
}
