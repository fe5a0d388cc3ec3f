// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN,
  type PostFunktionsbereichAdminEntfernenAction,
  PostFunktionsbereichAdminEntfernenErfolgreichAction,
  PostFunktionsbereichAdminEntfernenFehlerAction,
} from './actions.command.funktionsbereich-admin-entfernen';

/**
 * Connects the action for removing an admin from a Funktionsbereich to the backend call. The
 * dispatched action is unpacked into its request and optPayload, and storeOperation receives one
 * function to send the request and two to build the outcome action. The class has no providedIn,
 * so it must be registered with the NgRx effects before it does anything.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichAdminEntfernenEffects {
  readonly FunktionsbereichAdminEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichBenutzerRequest, optPayload }: PostFunktionsbereichAdminEntfernenAction) => ({
        request: (service) => service.postFunktionsbereichAdminEntfernen(funktionsbereichBenutzerRequest),
        // The closure still holds the request and optPayload of the triggering action, so the
        // answer is tied to its own call.
        success: (payload) =>
          new PostFunktionsbereichAdminEntfernenErfolgreichAction(payload, funktionsbereichBenutzerRequest, optPayload),
        failure: (error) =>
          new PostFunktionsbereichAdminEntfernenFehlerAction(error, funktionsbereichBenutzerRequest, optPayload),
      }),
    ),
  );
}
