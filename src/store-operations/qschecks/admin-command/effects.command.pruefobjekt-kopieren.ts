// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFOBJEKT_KOPIEREN,
  type PostPruefobjektKopierenAction,
  PostPruefobjektKopierenErfolgreichAction,
  PostPruefobjektKopierenFehlerAction,
} from './actions.command.pruefobjekt-kopieren';

/**
 * Runs postPruefobjektKopieren when POST_PRUEFOBJEKT_KOPIEREN is dispatched and reports the
 * outcome as a new action.
 */
@Injectable()
export class QschecksPruefobjektKopierenEffects {
  /**
   * NgRx finds effects by looking through the instance's properties, so this has to stay a field
   * of the class.
   */
  readonly PruefobjektKopieren$ = createEffect(() =>
    storeOperation(
      POST_PRUEFOBJEKT_KOPIEREN,
      AdminCommandService,
      ({ pruefobjektRequest, optPayload }: PostPruefobjektKopierenAction) => ({
        request: (service) => service.postPruefobjektKopieren(pruefobjektRequest),
        success: (payload) => new PostPruefobjektKopierenErfolgreichAction(payload, pruefobjektRequest, optPayload),
        // The error takes the first place, where the success action has the answer; request and
        // optPayload follow in the same order.
        failure: (error) => new PostPruefobjektKopierenFehlerAction(error, pruefobjektRequest, optPayload),
      }),
    ),
  );
}
