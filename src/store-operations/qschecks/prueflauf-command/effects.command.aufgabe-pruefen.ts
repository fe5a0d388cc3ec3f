// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_PRUEFEN,
  type PostAufgabePruefenAction,
  PostAufgabePruefenErfolgreichAction,
  PostAufgabePruefenFehlerAction,
} from './actions.command.aufgabe-pruefen';

/**
 * Sends the prueflaufAufgabeAntwortRequest of a PostAufgabePruefenAction to the command service
 * and wraps the response or error in a result action.
 */
@Injectable()
export class QschecksAufgabePruefenEffects {
  readonly AufgabePruefen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_PRUEFEN,
      PrueflaufCommandService,
      ({ prueflaufAufgabeAntwortRequest, optPayload }: PostAufgabePruefenAction) => ({
        // Returns the service call's result without handling errors here; they are turned into an
        // action by the failure mapping.
        request: (service) => service.postAufgabePruefen(prueflaufAufgabeAntwortRequest),
        success: (payload) =>
          new PostAufgabePruefenErfolgreichAction(payload, prueflaufAufgabeAntwortRequest, optPayload),
        // Error and success actions carry the same request and optPayload, so both can be matched
        // to their trigger.
        failure: (error) => new PostAufgabePruefenFehlerAction(error, prueflaufAufgabeAntwortRequest, optPayload),
      }),
    ),
  );
}
