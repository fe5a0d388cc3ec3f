// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { TroubleTicketQueryService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_TROUBLE_TICKET_BILD,
  type GetTroubleTicketBildAction,
  GetTroubleTicketBildErfolgreichAction,
  GetTroubleTicketBildFehlerAction,
} from './actions.query.trouble-ticket-bild';

/**
 * Requests a ticket picture for the ids in a GetTroubleTicketBildAction and reports success or
 * failure with the same ids.
 */
@Injectable()
export class KommunikationTroubleTicketBildEffects {
  readonly TroubleTicketBild$ = createEffect(() =>
    storeOperation(
      GET_TROUBLE_TICKET_BILD,
      TroubleTicketQueryService,
      ({ troubleticket_id, bild_id, optPayload }: GetTroubleTicketBildAction) => ({
        // bild_id may be undefined or null and is passed on as it is, without a default.
        request: (service) => service.getTroubleTicketBild(troubleticket_id, bild_id),
        // The callback takes no parameter, so whatever the service returns does not enter the
        // store through this action.
        success: () => new GetTroubleTicketBildErfolgreichAction(troubleticket_id, bild_id, optPayload),
        failure: (error) => new GetTroubleTicketBildFehlerAction(error, troubleticket_id, bild_id, optPayload),
      }),
    ),
  );
}
