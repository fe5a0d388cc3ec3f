// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_INFO,
  type GetMandantInfoAction,
  GetMandantInfoErfolgreichAction,
  GetMandantInfoFehlerAction,
} from './actions.query.mandant-info';

/**
 * Loads the mandant info when GetMandantInfoAction arrives and turns the outcome into a success or
 * failure action for the store. The service call itself takes no input from the action.
 */
@Injectable()
export class ApiMandantInfoEffects {
  readonly MandantInfo$ = createEffect(() =>
    storeOperation(GET_MANDANT_INFO, MandantenService, ({ optPayload }: GetMandantInfoAction) => ({
      request: (service) => service.getMandantInfo(),
      success: (payload) => new GetMandantInfoErfolgreichAction(payload, optPayload),
      // Passes optPayload on as well, so a failed request can still be traced to its sender.
      failure: (error) => new GetMandantInfoFehlerAction(error, optPayload),
    })),
  );
}
