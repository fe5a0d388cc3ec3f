// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFLAUF,
  type GetVeranstaltungPrueflaufAction,
  GetVeranstaltungPrueflaufErfolgreichAction,
  GetVeranstaltungPrueflaufFehlerAction,
} from './actions.command.veranstaltung-prueflauf';

/**
 * Fetches the run detail for a GetVeranstaltungPrueflaufAction from the query service and emits
 * it, or the error, as a follow-up action.
 */
@Injectable()
export class QschecksVeranstaltungPrueflaufEffects {
  readonly VeranstaltungPrueflauf$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFLAUF,
      PrueflaufQueryService,
      ({ prueflaufRequest, optPayload }: GetVeranstaltungPrueflaufAction) => ({
        // Only the request reaches the service; optPayload skips this step and reappears in the
        // result.
        request: (service) => service.getVeranstaltungPrueflauf(prueflaufRequest),
        // The service's response type has to fit PrueflaufDetail, the payload type of this action.
        success: (payload) => new GetVeranstaltungPrueflaufErfolgreichAction(payload, prueflaufRequest, optPayload),
        failure: (error) => new GetVeranstaltungPrueflaufFehlerAction(error, prueflaufRequest, optPayload),
      }),
    ),
  );
}
