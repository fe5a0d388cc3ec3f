// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_TROUBLE_TICKET_MANDANT_OPTIONS,
  type GetTroubleTicketMandantOptionsAction,
  GetTroubleTicketMandantOptionsErfolgreichAction,
  GetTroubleTicketMandantOptionsFehlerAction,
} from './actions.query.trouble-ticket-mandant-options';

@Injectable()
export class KommunikationTroubleTicketMandantOptionsEffects {
  readonly TroubleTicketMandantOptions$ = createEffect(() =>
    storeOperation(
      GET_TROUBLE_TICKET_MANDANT_OPTIONS,
      KommunikationTemplatesService,
      ({ optPayload }: GetTroubleTicketMandantOptionsAction) => ({
        request: (service) => service.getTroubleTicketMandantOptions(),
        success: (payload) => new GetTroubleTicketMandantOptionsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetTroubleTicketMandantOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
