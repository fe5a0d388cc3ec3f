// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_BILD_HINZUFUEGEN,
  type PostAufgabeBildHinzufuegenAction,
  PostAufgabeBildHinzufuegenErfolgreichAction,
  PostAufgabeBildHinzufuegenFehlerAction,
} from './actions.command.aufgabe-bild-hinzufuegen';

/**
 * Runs postAufgabeBildHinzufuegen for a dispatched PostAufgabeBildHinzufuegenAction and reports
 * the result through one of two follow-up actions.
 */
@Injectable()
export class QschecksAufgabeBildHinzufuegenEffects {
  /**
   * Works without a constructor because storeOperation is given the service class, not an
   * instance; the instance arrives as the argument of request.
   */
  readonly AufgabeBildHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_BILD_HINZUFUEGEN,
      PrueflaufCommandService,
      ({ prueflaufAufgabeBildRequest, optPayload }: PostAufgabeBildHinzufuegenAction) => ({
        request: (service) => service.postAufgabeBildHinzufuegen(prueflaufAufgabeBildRequest),
        // The response comes first, then the request and optPayload, in the order of the action's
        // constructor.
        success: (payload) =>
          new PostAufgabeBildHinzufuegenErfolgreichAction(payload, prueflaufAufgabeBildRequest, optPayload),
        failure: (error) => new PostAufgabeBildHinzufuegenFehlerAction(error, prueflaufAufgabeBildRequest, optPayload),
      }),
    ),
  );
}
