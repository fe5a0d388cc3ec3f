// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANTEN_CONFIG_TYPES,
  type GetMandantenConfigTypesAction,
  GetMandantenConfigTypesErfolgreichAction,
  GetMandantenConfigTypesFehlerAction,
} from './actions.query.mandanten-config-types';

/**
 * Runs the configuration types query of MandantenTemplatesService for a GET_MANDANTEN_CONFIG_TYPES
 * action and wraps the outcome in a success or failure action.
 */
@Injectable()
export class ApiMandantenConfigTypesEffects {
  readonly MandantenConfigTypes$ = createEffect(() =>
    storeOperation(
      GET_MANDANTEN_CONFIG_TYPES,
      MandantenTemplatesService,
      ({ optPayload }: GetMandantenConfigTypesAction) => ({
        request: (service) => service.getMandantenConfigTypes(),
        // The response is neither checked nor converted here, which is why the action exposes it
        // as unknown.
        success: (payload) => new GetMandantenConfigTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMandantenConfigTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
