// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_LOGO_SCALED,
  type GetMandantLogoScaledAction,
  GetMandantLogoScaledErfolgreichAction,
  GetMandantLogoScaledFehlerAction,
} from './actions.query.mandant-logo-scaled';

/**
 * Requests the logo in the size given by the triggering action and reports success or failure to
 * the store, repeating that size in the outcome.
 */
@Injectable()
export class ApiMandantLogoScaledEffects {
  readonly MandantLogoScaled$ = createEffect(() =>
    storeOperation(
      GET_MANDANT_LOGO_SCALED,
      MandantenService,
      ({ width, height, optPayload }: GetMandantLogoScaledAction) => ({
        request: (service) => service.getMandantLogoScaled(width, height),
        // The callback takes no argument because the success action has no payload field; the
        // response does not reach the store through this action.
        success: () => new GetMandantLogoScaledErfolgreichAction(width, height, optPayload),
        failure: (error) => new GetMandantLogoScaledFehlerAction(error, width, height, optPayload),
      }),
    ),
  );
}
