// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_CONTROLLING,
  type GetPrueflaufControllingAction,
  GetPrueflaufControllingErfolgreichAction,
  GetPrueflaufControllingFehlerAction,
} from './actions.query.prueflauf-controlling';

/**
 * Fetches the controlling data for the prueflauf_id in the start action and wraps the answer or
 * the error in the matching result action. NgRx has to have this class registered, otherwise
 * dispatching the start action sends no request from here.
 */
@Injectable()
export class QschecksPrueflaufControllingEffects {
  readonly PrueflaufControlling$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_CONTROLLING,
      ControllingQueryService,
      ({ prueflauf_id, optPayload }: GetPrueflaufControllingAction) => ({
        request: (service) => service.getPrueflaufControlling(prueflauf_id),
        // The id is repeated from the start action, so the reducer need not find it in the answer.
        success: (payload) => new GetPrueflaufControllingErfolgreichAction(payload, prueflauf_id, optPayload),
        failure: (error) => new GetPrueflaufControllingFehlerAction(error, prueflauf_id, optPayload),
      }),
    ),
  );
}
