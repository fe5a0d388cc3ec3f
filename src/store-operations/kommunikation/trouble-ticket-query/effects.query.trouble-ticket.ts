// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { TroubleTicketQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_TROUBLE_TICKET,
  type GetTroubleTicketAction,
  GetTroubleTicketErfolgreichAction,
  GetTroubleTicketFehlerAction,
} from './actions.query.trouble-ticket';

/**
 * Loads a TroubleTicket for the troubleticket_id in the dispatched action and returns the ticket
 * or the error as a result action.
 */
@Injectable()
export class KommunikationTroubleTicketEffects {
  readonly TroubleTicket$ = createEffect(() =>
    storeOperation(
      GET_TROUBLE_TICKET,
      TroubleTicketQueryService,
      ({ troubleticket_id, optPayload }: GetTroubleTicketAction) => ({
        // request is a function of the service, so building the mapping object makes no call yet;
        // that happens when the function is invoked.
        request: (service) => service.getTroubleTicket(troubleticket_id),
        success: (payload) => new GetTroubleTicketErfolgreichAction(payload, troubleticket_id, optPayload),
        failure: (error) => new GetTroubleTicketFehlerAction(error, troubleticket_id, optPayload),
      }),
    ),
  );
}
