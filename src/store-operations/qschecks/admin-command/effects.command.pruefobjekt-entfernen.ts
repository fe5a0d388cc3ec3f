// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  POST_PRUEFOBJEKT_ENTFERNEN,
  type PostPruefobjektEntfernenAction,
  PostPruefobjektEntfernenErfolgreichAction,
  PostPruefobjektEntfernenFehlerAction,
} from './actions.command.pruefobjekt-entfernen';

/**
 * Joins the PruefobjektEntfernen start action to its service call through storeOperation and
 * reports the response or error together with the request that caused it.
 */
@Injectable()
export class QschecksPruefobjektEntfernenEffects {
  readonly PruefobjektEntfernen$ = createEffect(() =>
    storeOperation(
      POST_PRUEFOBJEKT_ENTFERNEN,
      AdminCommandService,
      ({ pruefobjektRequest, optPayload }: PostPruefobjektEntfernenAction) => ({
        request: (service) => service.postPruefobjektEntfernen(pruefobjektRequest),
        // Reducers should take the removed object from the request field, since payload is passed
        // on without a known type.
        success: (payload) => new PostPruefobjektEntfernenErfolgreichAction(payload, pruefobjektRequest, optPayload),
        failure: (error) => new PostPruefobjektEntfernenFehlerAction(error, pruefobjektRequest, optPayload),
      }),
    ),
  );
}
