// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT,
  type PostFunktionsbereichEMailBenachrichtigungBereitschaftAction,
  PostFunktionsbereichEMailBenachrichtigungBereitschaftErfolgreichAction,
  PostFunktionsbereichEMailBenachrichtigungBereitschaftFehlerAction,
} from './actions.command.funktionsbereich-email-benachrichtigung-bereitschaft';

/**
 * Connects the action that sets the e-mail recipients for the Bereitschaft notification of a
 * Funktionsbereich to the backend call. The action type selects which dispatches are handled, the
 * service class names the client to use, and the mapping function supplies the call and both
 * outcome actions. The Fehlerfall notification has a separate effect that takes a request of the
 * same name, so the action type is what keeps the two apart.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichEMailBenachrichtigungBereitschaftEffects {
  readonly FunktionsbereichEMailBenachrichtigungBereitschaft$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT,
      FunktionsbereicheCommandService,
      ({
        funktionsbereichEmpfaengerRequest,
        optPayload,
      }: PostFunktionsbereichEMailBenachrichtigungBereitschaftAction) => ({
        request: (service) =>
          service.postFunktionsbereichEMailBenachrichtigungBereitschaft(funktionsbereichEmpfaengerRequest),
        success: (payload) =>
          new PostFunktionsbereichEMailBenachrichtigungBereitschaftErfolgreichAction(
            payload,
            funktionsbereichEmpfaengerRequest,
            optPayload,
          ),
        // The failure becomes an action with the same request and optPayload as a success would
        // have, so both can be handled alike.
        failure: (error) =>
          new PostFunktionsbereichEMailBenachrichtigungBereitschaftFehlerAction(
            error,
            funktionsbereichEmpfaengerRequest,
            optPayload,
          ),
      }),
    ),
  );
}
