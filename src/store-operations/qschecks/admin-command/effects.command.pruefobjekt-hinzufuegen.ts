// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFOBJEKT_HINZUFUEGEN,
  type PostPruefobjektHinzufuegenAction,
  PostPruefobjektHinzufuegenErfolgreichAction,
  PostPruefobjektHinzufuegenFehlerAction,
} from './actions.command.pruefobjekt-hinzufuegen';

/**
 * Connects the POST_PRUEFOBJEKT_HINZUFUEGEN action to the matching AdminCommandService call and
 * turns its outcome into a success or failure action.
 */
@Injectable()
export class QschecksPruefobjektHinzufuegenEffects {
  /**
   * Without a config object, createEffect dispatches whatever the stream emits, so the two result
   * actions reach the store.
   */
  readonly PruefobjektHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFOBJEKT_HINZUFUEGEN,
      AdminCommandService,
      ({ pruefobjektModelRequest, optPayload }: PostPruefobjektHinzufuegenAction) => ({
        request: (service) => service.postPruefobjektHinzufuegen(pruefobjektModelRequest),
        // The request model travels on with the answer, so a reducer can tell which call it
        // belongs to.
        success: (payload) =>
          new PostPruefobjektHinzufuegenErfolgreichAction(payload, pruefobjektModelRequest, optPayload),
        failure: (error) => new PostPruefobjektHinzufuegenFehlerAction(error, pruefobjektModelRequest, optPayload),
      }),
    ),
  );
}
