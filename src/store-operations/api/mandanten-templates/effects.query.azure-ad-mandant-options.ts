// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_AZURE_AD_MANDANT_OPTIONS,
  type GetAzureAdMandantOptionsAction,
  GetAzureAdMandantOptionsErfolgreichAction,
  GetAzureAdMandantOptionsFehlerAction,
} from './actions.query.azure-ad-mandant-options';

/**
 * Connects the GET_AZURE_AD_MANDANT_OPTIONS action to MandantenTemplatesService. The callbacks
 * given to storeOperation make the call and build the success or failure action from what comes
 * back.
 */
@Injectable()
export class ApiAzureAdMandantOptionsEffects {
  /**
   * createEffect is used without options, so the actions this stream emits are dispatched to the
   * store by default.
   */
  readonly AzureAdMandantOptions$ = createEffect(() =>
    storeOperation(
      GET_AZURE_AD_MANDANT_OPTIONS,
      MandantenTemplatesService,
      ({ optPayload }: GetAzureAdMandantOptionsAction) => ({
        request: (service) => service.getAzureAdMandantOptions(),
        success: (payload) => new GetAzureAdMandantOptionsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetAzureAdMandantOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
