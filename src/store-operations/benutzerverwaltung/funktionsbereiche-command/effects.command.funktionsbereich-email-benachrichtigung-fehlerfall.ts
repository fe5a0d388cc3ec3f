// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL,
  type PostFunktionsbereichEMailBenachrichtigungFehlerfallAction,
  PostFunktionsbereichEMailBenachrichtigungFehlerfallErfolgreichAction,
  PostFunktionsbereichEMailBenachrichtigungFehlerfallFehlerAction,
} from './actions.command.funktionsbereich-email-benachrichtigung-fehlerfall';

/**
 * Connects the action that sets the e-mail recipients for the Fehlerfall notification of a
 * Funktionsbereich to the backend call. Its request field has the same name as in the Bereitschaft
 * effect, but the action type, the service method and the outcome classes are its own. All of
 * these must be changed together, or a result would be reported under the wrong operation.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichEMailBenachrichtigungFehlerfallEffects {
  readonly FunktionsbereichEMailBenachrichtigungFehlerfall$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL,
      FunktionsbereicheCommandService,
      ({
        funktionsbereichEmpfaengerRequest,
        optPayload,
      }: PostFunktionsbereichEMailBenachrichtigungFehlerfallAction) => ({
        request: (service) =>
          service.postFunktionsbereichEMailBenachrichtigungFehlerfall(funktionsbereichEmpfaengerRequest),
        success: (payload) =>
          new PostFunktionsbereichEMailBenachrichtigungFehlerfallErfolgreichAction(
            payload,
            funktionsbereichEmpfaengerRequest,
            optPayload,
          ),
        // This is the failure of the HTTP operation itself; the word Fehlerfall in the name
        // belongs to the kind of notification.
        failure: (error) =>
          new PostFunktionsbereichEMailBenachrichtigungFehlerfallFehlerAction(
            error,
            funktionsbereichEmpfaengerRequest,
            optPayload,
          ),
      }),
    ),
  );
}
