// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { TroubleTicketCommandService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  POST_TROUBLE_TICKET_SENDEN,
  type PostTroubleTicketSendenAction,
  PostTroubleTicketSendenErfolgreichAction,
  PostTroubleTicketSendenFehlerAction,
} from './actions.command.trouble-ticket-senden';

/**
 * Sends the request of a PostTroubleTicketSendenAction through TroubleTicketCommandService and
 * reports the outcome with a success or failure action.
 */
@Injectable()
export class KommunikationTroubleTicketSendenEffects {
  /**
   * The class must be registered with NgRx effects for this observable to be subscribed;
   * dispatching the action does not do that.
   */
  readonly TroubleTicketSenden$ = createEffect(() =>
    storeOperation(
      POST_TROUBLE_TICKET_SENDEN,
      TroubleTicketCommandService,
      ({ troubleTicketSendenRequest, optPayload }: PostTroubleTicketSendenAction) => ({
        request: (service) => service.postTroubleTicketSenden(troubleTicketSendenRequest),
        success: (payload) =>
          new PostTroubleTicketSendenErfolgreichAction(payload, troubleTicketSendenRequest, optPayload),
        // The failure action keeps the request, so its content is still at hand after an error.
        failure: (error) => new PostTroubleTicketSendenFehlerAction(error, troubleTicketSendenRequest, optPayload),
      }),
    ),
  );
}
