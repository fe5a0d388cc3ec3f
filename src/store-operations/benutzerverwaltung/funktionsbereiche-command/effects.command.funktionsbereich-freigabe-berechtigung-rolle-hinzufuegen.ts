// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN,
  type PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenAction,
  PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenErfolgreichAction,
  PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenFehlerAction,
} from './actions.command.funktionsbereich-freigabe-berechtigung-rolle-hinzufuegen';

/**
 * Connects the action for adding a role to the release permission of a Funktionsbereich to the
 * backend call. The effect reacts to the starting type and not to the Ausfuehren type, although
 * both actions carry the same fields. storeOperation receives the call and the two outcome
 * builders as functions, so nothing is sent or built until an action has been mapped.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichFreigabeBerechtigungRolleHinzufuegenEffects {
  readonly FunktionsbereichFreigabeBerechtigungRolleHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN,
      FunktionsbereicheCommandService,
      ({ rolleRequest, optPayload }: PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenAction) => ({
        request: (service) => service.postFunktionsbereichFreigabeBerechtigungRolleHinzufuegen(rolleRequest),
        success: (payload) =>
          new PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenErfolgreichAction(
            payload,
            rolleRequest,
            optPayload,
          ),
        // The error has to fit RequestError, which the failure class requires as its first
        // argument.
        failure: (error) =>
          new PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenFehlerAction(error, rolleRequest, optPayload),
      }),
    ),
  );
}
