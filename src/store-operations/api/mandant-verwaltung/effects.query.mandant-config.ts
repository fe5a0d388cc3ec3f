// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantVerwaltungService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_CONFIG,
  type GetMandantConfigAction,
  GetMandantConfigErfolgreichAction,
  GetMandantConfigFehlerAction,
} from './actions.query.mandant-config';

/**
 * Runs the configuration query of MandantVerwaltungService for a GET_MANDANT_CONFIG action and
 * wraps its result or error in an outcome action.
 */
@Injectable()
export class ApiMandantConfigEffects {
  readonly MandantConfig$ = createEffect(() =>
    storeOperation(GET_MANDANT_CONFIG, MandantVerwaltungService, ({ keys, optPayload }: GetMandantConfigAction) => ({
      // Passes keys on as it stands, so undefined and null both reach the service without a
      // default.
      request: (service) => service.getMandantConfig(keys),
      success: (payload) => new GetMandantConfigErfolgreichAction(payload, keys, optPayload),
      failure: (error) => new GetMandantConfigFehlerAction(error, keys, optPayload),
    })),
  );
}
