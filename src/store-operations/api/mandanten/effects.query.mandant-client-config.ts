// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_CLIENT_CONFIG,
  type GetMandantClientConfigAction,
  GetMandantClientConfigErfolgreichAction,
  GetMandantClientConfigFehlerAction,
} from './actions.query.mandant-client-config';

/**
 * Connects GetMandantClientConfigAction to the service call that loads the config. The result or
 * the error becomes a new action, which createEffect dispatches back to the store by default.
 */
@Injectable()
export class ApiMandantClientConfigEffects {
  readonly MandantClientConfig$ = createEffect(() =>
    storeOperation(GET_MANDANT_CLIENT_CONFIG, MandantenService, ({ optPayload }: GetMandantClientConfigAction) => ({
      request: (service) => service.getMandantClientConfig(),
      // The optPayload is captured from the triggering action, so overlapping requests each keep
      // their own.
      success: (payload) => new GetMandantClientConfigErfolgreichAction(payload, optPayload),
      failure: (error) => new GetMandantClientConfigFehlerAction(error, optPayload),
    })),
  );
}
