// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_BILD,
  type GetPrueflaufBildAction,
  GetPrueflaufBildErfolgreichAction,
  GetPrueflaufBildFehlerAction,
} from './actions.query.prueflauf-bild';

/**
 * Runs getPrueflaufBild for the GET_PRUEFLAUF_BILD action and reports the outcome with an action
 * holding the same ids and size as the request.
 */
@Injectable()
export class QschecksPrueflaufBildEffects {
  readonly PrueflaufBild$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_BILD,
      PrueflaufQueryService,
      ({ prueflauf_id, bild_id, width, height, optPayload }: GetPrueflaufBildAction) => ({
        request: (service) => service.getPrueflaufBild(prueflauf_id, bild_id, width, height),
        // The response is not passed on: the callback ignores it, and the action marks success for
        // this combination of prueflauf_id, bild_id, width and height.
        success: () => new GetPrueflaufBildErfolgreichAction(prueflauf_id, bild_id, width, height, optPayload),
        failure: (error) => new GetPrueflaufBildFehlerAction(error, prueflauf_id, bild_id, width, height, optPayload),
      }),
    ),
  );
}
