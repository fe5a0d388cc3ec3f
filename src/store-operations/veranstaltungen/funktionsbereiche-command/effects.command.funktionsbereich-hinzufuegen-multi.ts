// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI,
  type PostFunktionsbereichHinzufuegenMultiAction,
  PostFunktionsbereichHinzufuegenMultiErfolgreichAction,
  PostFunktionsbereichHinzufuegenMultiFehlerAction,
} from './actions.command.funktionsbereich-hinzufuegen-multi';

/**
 * Posts one request that adds several Funktionsbereiche and converts its single outcome into a
 * success or failure action. The callbacks do not look at individual entries, so any partial
 * result would have to be read from the response itself.
 */
@Injectable()
export class VeranstaltungenFunktionsbereichHinzufuegenMultiEffects {
  /**
   * createEffect runs its factory while the class is being constructed, and by default the actions
   * the resulting stream emits are dispatched to the store.
   */
  readonly FunktionsbereichHinzufuegenMulti$ = createEffect(() =>
    storeOperation(
      POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI,
      FunktionsbereicheCommandService,
      ({ funktionsbereichHinzufuegenMultiRequest, optPayload }: PostFunktionsbereichHinzufuegenMultiAction) => ({
        request: (service) => service.postFunktionsbereichHinzufuegenMulti(funktionsbereichHinzufuegenMultiRequest),
        // Hands the complete request back with the response, so a reducer can see which entries
        // had been asked for.
        success: (payload) =>
          new PostFunktionsbereichHinzufuegenMultiErfolgreichAction(
            payload,
            funktionsbereichHinzufuegenMultiRequest,
            optPayload,
          ),
        failure: (error) =>
          new PostFunktionsbereichHinzufuegenMultiFehlerAction(
            error,
            funktionsbereichHinzufuegenMultiRequest,
            optPayload,
          ),
      }),
    ),
  );
}
