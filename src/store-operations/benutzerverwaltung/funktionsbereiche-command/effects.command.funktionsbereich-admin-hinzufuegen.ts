// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN,
  type PostFunktionsbereichAdminHinzufuegenAction,
  PostFunktionsbereichAdminHinzufuegenErfolgreichAction,
  PostFunktionsbereichAdminHinzufuegenFehlerAction,
} from './actions.command.funktionsbereich-admin-hinzufuegen';

/**
 * Connects the action for adding an admin to a Funktionsbereich to the backend call.
 * storeOperation gets the action type to listen for, the service class, and a function that turns
 * each action into a request with a success and a failure builder. Effects emit their result back
 * to the store, so reducers see the outcome as an ordinary action.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichAdminHinzufuegenEffects {
  readonly FunktionsbereichAdminHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichBenutzerRequest, optPayload }: PostFunktionsbereichAdminHinzufuegenAction) => ({
        // Sends the request object exactly as it was dispatched; whatever has to be checked or
        // filled in must happen before the dispatch.
        request: (service) => service.postFunktionsbereichAdminHinzufuegen(funktionsbereichBenutzerRequest),
        success: (payload) =>
          new PostFunktionsbereichAdminHinzufuegenErfolgreichAction(
            payload,
            funktionsbereichBenutzerRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostFunktionsbereichAdminHinzufuegenFehlerAction(error, funktionsbereichBenutzerRequest, optPayload),
      }),
    ),
  );
}
