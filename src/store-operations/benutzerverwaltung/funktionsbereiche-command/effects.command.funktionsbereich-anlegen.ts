// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_ANLEGEN,
  type PostFunktionsbereichAnlegenAction,
  PostFunktionsbereichAnlegenErfolgreichAction,
  PostFunktionsbereichAnlegenFehlerAction,
} from './actions.command.funktionsbereich-anlegen';

/**
 * Connects the action for creating a Funktionsbereich to the backend call and turns the result
 * into a success or failure action. The effect keeps no state: everything it needs comes from the
 * dispatched action.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichAnlegenEffects {
  readonly FunktionsbereichAnlegen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_ANLEGEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichAnlegenRequest, optPayload }: PostFunktionsbereichAnlegenAction) => ({
        request: (service) => service.postFunktionsbereichAnlegen(funktionsbereichAnlegenRequest),
        // The response goes first and the creation request second, so a reducer can read what was
        // asked for as well as what the server returned.
        success: (payload) =>
          new PostFunktionsbereichAnlegenErfolgreichAction(payload, funktionsbereichAnlegenRequest, optPayload),
        // Repeating the request here lets a form show the rejected input again.
        failure: (error) =>
          new PostFunktionsbereichAnlegenFehlerAction(error, funktionsbereichAnlegenRequest, optPayload),
      }),
    ),
  );
}
