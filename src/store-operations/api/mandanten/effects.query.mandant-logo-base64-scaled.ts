// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_LOGO_BASE64_SCALED,
  type GetMandantLogoBase64ScaledAction,
  GetMandantLogoBase64ScaledErfolgreichAction,
  GetMandantLogoBase64ScaledFehlerAction,
} from './actions.query.mandant-logo-base64-scaled';

/**
 * Loads the Base64 logo in the size given by the triggering action. Width, height and optPayload
 * are taken from the action once and reused in the request and the outcome, so a result names the
 * size it was requested for.
 */
@Injectable()
export class ApiMandantLogoBase64ScaledEffects {
  readonly MandantLogoBase64Scaled$ = createEffect(() =>
    storeOperation(
      GET_MANDANT_LOGO_BASE64_SCALED,
      MandantenService,
      ({ width, height, optPayload }: GetMandantLogoBase64ScaledAction) => ({
        request: (service) => service.getMandantLogoBase64Scaled(width, height),
        // Argument order matters: payload first, then width before height, since swapped numbers
        // would still compile.
        success: (payload) => new GetMandantLogoBase64ScaledErfolgreichAction(payload, width, height, optPayload),
        failure: (error) => new GetMandantLogoBase64ScaledFehlerAction(error, width, height, optPayload),
      }),
    ),
  );
}
