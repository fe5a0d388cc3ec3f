// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_LOGO_BASE64,
  type GetMandantLogoBase64Action,
  GetMandantLogoBase64ErfolgreichAction,
  GetMandantLogoBase64FehlerAction,
} from './actions.query.mandant-logo-base64';

/**
 * Loads the unscaled Base64 logo on GetMandantLogoBase64Action and reports the outcome to the
 * store as a new action. Only optPayload is read from the trigger, and it goes to the outcome, not
 * to the service.
 */
@Injectable()
export class ApiMandantLogoBase64Effects {
  readonly MandantLogoBase64$ = createEffect(() =>
    storeOperation(GET_MANDANT_LOGO_BASE64, MandantenService, ({ optPayload }: GetMandantLogoBase64Action) => ({
      request: (service) => service.getMandantLogoBase64(),
      // The response is forwarded unchanged as an unknown payload.
      success: (payload) => new GetMandantLogoBase64ErfolgreichAction(payload, optPayload),
      failure: (error) => new GetMandantLogoBase64FehlerAction(error, optPayload),
    })),
  );
}
