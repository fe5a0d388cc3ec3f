// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFPLAN_HINZUFUEGEN,
  type PostPruefplanHinzufuegenAction,
  PostPruefplanHinzufuegenErfolgreichAction,
  PostPruefplanHinzufuegenFehlerAction,
} from './actions.command.pruefplan-hinzufuegen';

/**
 * Passes the model from a POST_PRUEFPLAN_HINZUFUEGEN action to postPruefplanHinzufuegen and wraps
 * what comes back in a success or failure action.
 */
@Injectable()
export class QschecksPruefplanHinzufuegenEffects {
  /**
   * The stream's output is dispatched, as createEffect does by default; with dispatch set to false
   * the result would never reach a reducer.
   */
  readonly PruefplanHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFPLAN_HINZUFUEGEN,
      AdminCommandService,
      ({ pruefplanModelRequest, optPayload }: PostPruefplanHinzufuegenAction) => ({
        request: (service) => service.postPruefplanHinzufuegen(pruefplanModelRequest),
        success: (payload) => new PostPruefplanHinzufuegenErfolgreichAction(payload, pruefplanModelRequest, optPayload),
        // Keeps the rejected model, so the input is still available after a failure.
        failure: (error) => new PostPruefplanHinzufuegenFehlerAction(error, pruefplanModelRequest, optPayload),
      }),
    ),
  );
}
