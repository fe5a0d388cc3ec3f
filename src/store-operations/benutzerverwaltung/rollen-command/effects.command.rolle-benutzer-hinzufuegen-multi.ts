// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { RollenCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI,
  type PostRolleBenutzerHinzufuegenMultiAction,
  PostRolleBenutzerHinzufuegenMultiErfolgreichAction,
  PostRolleBenutzerHinzufuegenMultiFehlerAction,
} from './actions.command.rolle-benutzer-hinzufuegen-multi';

/**
 * Connects the action for adding several users to a role with its service call. The whole
 * rolleBenutzerMultiRequest goes out in a single call, and one success or failure action answers
 * for it, so the effect itself does not split the result by user. The request and optPayload pass
 * unchanged into either result.
 */
@Injectable()
export class BenutzerverwaltungRolleBenutzerHinzufuegenMultiEffects {
  readonly RolleBenutzerHinzufuegenMulti$ = createEffect(() =>
    storeOperation(
      POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI,
      RollenCommandService,
      ({ rolleBenutzerMultiRequest, optPayload }: PostRolleBenutzerHinzufuegenMultiAction) => ({
        request: (service) => service.postRolleBenutzerHinzufuegenMulti(rolleBenutzerMultiRequest),
        success: (payload) =>
          new PostRolleBenutzerHinzufuegenMultiErfolgreichAction(payload, rolleBenutzerMultiRequest, optPayload),
        // The error arrives with the full multi request, so a handler sees everything that was
        // asked for.
        failure: (error) =>
          new PostRolleBenutzerHinzufuegenMultiFehlerAction(error, rolleBenutzerMultiRequest, optPayload),
      }),
    ),
  );
}
