// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_CUSTOM_URL_OPTIONS,
  type GetMandantCustomUrlOptionsAction,
  GetMandantCustomUrlOptionsErfolgreichAction,
  GetMandantCustomUrlOptionsFehlerAction,
} from './actions.query.mandant-custom-url-options';

/**
 * Answers the GET_MANDANT_CUSTOM_URL_OPTIONS action with the custom URL options from
 * MandantenTemplatesService, or with a failure action if the request fails.
 */
@Injectable()
export class ApiMandantCustomUrlOptionsEffects {
  /**
   * The constant and the action type in the callback must belong together, as the callback reads
   * optPayload from the action that the constant selects.
   */
  readonly MandantCustomUrlOptions$ = createEffect(() =>
    storeOperation(
      GET_MANDANT_CUSTOM_URL_OPTIONS,
      MandantenTemplatesService,
      ({ optPayload }: GetMandantCustomUrlOptionsAction) => ({
        request: (service) => service.getMandantCustomUrlOptions(),
        success: (payload) => new GetMandantCustomUrlOptionsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMandantCustomUrlOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
