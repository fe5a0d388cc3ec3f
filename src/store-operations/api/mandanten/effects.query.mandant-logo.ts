// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_LOGO,
  type GetMandantLogoAction,
  GetMandantLogoErfolgreichAction,
  GetMandantLogoFehlerAction,
} from './actions.query.mandant-logo';

/**
 * Requests the unscaled logo on GetMandantLogoAction and signals the outcome to the store as a new
 * action that keeps the caller's optPayload.
 */
@Injectable()
export class ApiMandantLogoEffects {
  readonly MandantLogo$ = createEffect(() =>
    storeOperation(GET_MANDANT_LOGO, MandantenService, ({ optPayload }: GetMandantLogoAction) => ({
      request: (service) => service.getMandantLogo(),
      // The response is not forwarded; optPayload is the first and only constructor argument here.
      success: () => new GetMandantLogoErfolgreichAction(optPayload),
      failure: (error) => new GetMandantLogoFehlerAction(error, optPayload),
    })),
  );
}
