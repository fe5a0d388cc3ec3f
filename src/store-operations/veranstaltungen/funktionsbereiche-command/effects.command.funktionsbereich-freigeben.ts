// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_FREIGEBEN,
  type PostFunktionsbereichFreigebenAction,
  PostFunktionsbereichFreigebenErfolgreichAction,
  PostFunktionsbereichFreigebenFehlerAction,
} from './actions.command.funktionsbereich-freigeben';

/**
 * Sends the release request from the triggering action to the command service and translates the
 * outcome into an action. The start action's fields are destructured once, and the three callbacks
 * share them through their closure.
 */
@Injectable()
export class VeranstaltungenFunktionsbereichFreigebenEffects {
  readonly FunktionsbereichFreigeben$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_FREIGEBEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichFreigebenRequest, optPayload }: PostFunktionsbereichFreigebenAction) => ({
        request: (service) => service.postFunktionsbereichFreigeben(funktionsbereichFreigebenRequest),
        success: (payload) =>
          new PostFunktionsbereichFreigebenErfolgreichAction(payload, funktionsbereichFreigebenRequest, optPayload),
        // Puts the error where success has the response, then the same request and optPayload, so
        // both result actions can be traced back to the request in the same way.
        failure: (error) =>
          new PostFunktionsbereichFreigebenFehlerAction(error, funktionsbereichFreigebenRequest, optPayload),
      }),
    ),
  );
}
