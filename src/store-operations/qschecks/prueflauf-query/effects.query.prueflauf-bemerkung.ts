// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_BEMERKUNG,
  type GetPrueflaufBemerkungAction,
  GetPrueflaufBemerkungErfolgreichAction,
  GetPrueflaufBemerkungFehlerAction,
} from './actions.query.prueflauf-bemerkung';

/**
 * Connects the GET_PRUEFLAUF_BEMERKUNG action with the getPrueflaufBemerkung client call and turns
 * its result or error into a follow-up action that keeps the prueflauf_id and optPayload of the
 * request.
 */
@Injectable()
export class QschecksPrueflaufBemerkungEffects {
  readonly PrueflaufBemerkung$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_BEMERKUNG,
      PrueflaufQueryService,
      ({ prueflauf_id, optPayload }: GetPrueflaufBemerkungAction) => ({
        request: (service) => service.getPrueflaufBemerkung(prueflauf_id),
        // The result goes first and the request's values follow, so a reducer can file it under
        // the right prueflauf_id.
        success: (payload) => new GetPrueflaufBemerkungErfolgreichAction(payload, prueflauf_id, optPayload),
        failure: (error) => new GetPrueflaufBemerkungFehlerAction(error, prueflauf_id, optPayload),
      }),
    ),
  );
}
