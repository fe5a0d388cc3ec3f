// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFLAUF_STATUS,
  type GetVeranstaltungPrueflaufStatusAction,
  GetVeranstaltungPrueflaufStatusErfolgreichAction,
  GetVeranstaltungPrueflaufStatusFehlerAction,
} from './actions.command.veranstaltung-prueflauf-status';

/**
 * Loads the status for a GetVeranstaltungPrueflaufStatusAction through the query service and hands
 * the answer or error to the store as an action.
 */
@Injectable()
export class QschecksVeranstaltungPrueflaufStatusEffects {
  readonly VeranstaltungPrueflaufStatus$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFLAUF_STATUS,
      PrueflaufQueryService,
      ({ prueflaufStatusRequest, optPayload }: GetVeranstaltungPrueflaufStatusAction) => ({
        // getPrueflaufBerechtigung accepts a value of the same type, so a mix-up of the two
        // methods would show in the response type, not in the argument.
        request: (service) => service.getVeranstaltungPrueflaufStatus(prueflaufStatusRequest),
        success: (payload) =>
          new GetVeranstaltungPrueflaufStatusErfolgreichAction(payload, prueflaufStatusRequest, optPayload),
        // Without the request in this action, a reducer could not tell which status load failed.
        failure: (error) => new GetVeranstaltungPrueflaufStatusFehlerAction(error, prueflaufStatusRequest, optPayload),
      }),
    ),
  );
}
