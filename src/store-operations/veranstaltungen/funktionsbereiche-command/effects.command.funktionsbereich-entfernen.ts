// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_ENTFERNEN,
  type PostFunktionsbereichEntfernenAction,
  PostFunktionsbereichEntfernenErfolgreichAction,
  PostFunktionsbereichEntfernenFehlerAction,
} from './actions.command.funktionsbereich-entfernen';

/**
 * Posts the removal request held by the triggering action and turns the outcome into a success or
 * failure action. The request object is passed on by reference to both the service and the result,
 * so it should not be changed while the call is running.
 */
@Injectable()
export class VeranstaltungenFunktionsbereichEntfernenEffects {
  readonly FunktionsbereichEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_ENTFERNEN,
      FunktionsbereicheCommandService,
      ({ funktionsbereichRequest, optPayload }: PostFunktionsbereichEntfernenAction) => ({
        request: (service) => service.postFunktionsbereichEntfernen(funktionsbereichRequest),
        // Forwards the response although it is typed unknown in the action; the request next to it
        // tells a reducer what was removed.
        success: (payload) =>
          new PostFunktionsbereichEntfernenErfolgreichAction(payload, funktionsbereichRequest, optPayload),
        failure: (error) => new PostFunktionsbereichEntfernenFehlerAction(error, funktionsbereichRequest, optPayload),
      }),
    ),
  );
}
