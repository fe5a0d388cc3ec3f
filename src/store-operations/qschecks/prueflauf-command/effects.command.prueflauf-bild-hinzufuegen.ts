// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFLAUF_BILD_HINZUFUEGEN,
  type PostPrueflaufBildHinzufuegenAction,
  PostPrueflaufBildHinzufuegenErfolgreichAction,
  PostPrueflaufBildHinzufuegenFehlerAction,
} from './actions.command.prueflauf-bild-hinzufuegen';

/**
 * Feeds the prueflaufBildRequest of a PostPrueflaufBildHinzufuegenAction to
 * postPrueflaufBildHinzufuegen and translates the outcome into a store action.
 */
@Injectable()
export class QschecksPrueflaufBildHinzufuegenEffects {
  readonly PrueflaufBildHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFLAUF_BILD_HINZUFUEGEN,
      PrueflaufCommandService,
      ({ prueflaufBildRequest, optPayload }: PostPrueflaufBildHinzufuegenAction) => ({
        // Adding and removing an image both use a value named prueflaufBildRequest, so the service
        // method called here is what decides between them.
        request: (service) => service.postPrueflaufBildHinzufuegen(prueflaufBildRequest),
        // Closes over the destructured action, so the result belongs to the very action that
        // started the call.
        success: (payload) =>
          new PostPrueflaufBildHinzufuegenErfolgreichAction(payload, prueflaufBildRequest, optPayload),
        failure: (error) => new PostPrueflaufBildHinzufuegenFehlerAction(error, prueflaufBildRequest, optPayload),
      }),
    ),
  );
}
