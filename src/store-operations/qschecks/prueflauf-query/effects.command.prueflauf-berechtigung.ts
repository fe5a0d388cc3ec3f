// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { PrueflaufQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFLAUF_BERECHTIGUNG,
  type GetPrueflaufBerechtigungAction,
  GetPrueflaufBerechtigungErfolgreichAction,
  GetPrueflaufBerechtigungFehlerAction,
} from './actions.command.prueflauf-berechtigung';

/**
 * Answers a GetPrueflaufBerechtigungAction by querying the service with its prueflaufStatusRequest
 * and emitting the success or error action.
 */
@Injectable()
export class QschecksPrueflaufBerechtigungEffects {
  /**
   * Listens to the load type only; the execute type declared beside it does not trigger this call.
   */
  readonly PrueflaufBerechtigung$ = createEffect(() =>
    storeOperation(
      GET_PRUEFLAUF_BERECHTIGUNG,
      PrueflaufQueryService,
      ({ prueflaufStatusRequest, optPayload }: GetPrueflaufBerechtigungAction) => ({
        // Although it only reads, the call takes a request object rather than separate ids.
        request: (service) => service.getPrueflaufBerechtigung(prueflaufStatusRequest),
        success: (payload) =>
          new GetPrueflaufBerechtigungErfolgreichAction(payload, prueflaufStatusRequest, optPayload),
        // The error becomes the payload, followed by the unchanged request.
        failure: (error) => new GetPrueflaufBerechtigungFehlerAction(error, prueflaufStatusRequest, optPayload),
      }),
    ),
  );
}
