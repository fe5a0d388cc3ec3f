// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { TroubleTicketQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_TROUBLE_TICKETS_GESENDETE,
  type GetTroubleTicketsGesendeteAction,
  GetTroubleTicketsGesendeteErfolgreichAction,
  GetTroubleTicketsGesendeteFehlerAction,
} from './actions.query.trouble-tickets-gesendete';

/**
 * Loads the TroubleTicket list from the query service on a GetTroubleTicketsGesendeteAction and
 * maps the array or the error to a result action.
 */
@Injectable()
export class KommunikationTroubleTicketsGesendeteEffects {
  readonly TroubleTicketsGesendete$ = createEffect(() =>
    storeOperation(
      GET_TROUBLE_TICKETS_GESENDETE,
      TroubleTicketQueryService,
      ({ optPayload }: GetTroubleTicketsGesendeteAction) => ({
        // No argument is passed, so dispatching the action twice describes the same request twice;
        // the two can differ only in optPayload.
        request: (service) => service.getTroubleTicketsGesendete(),
        success: (payload) => new GetTroubleTicketsGesendeteErfolgreichAction(payload, optPayload),
        failure: (error) => new GetTroubleTicketsGesendeteFehlerAction(error, optPayload),
      }),
    ),
  );
}
