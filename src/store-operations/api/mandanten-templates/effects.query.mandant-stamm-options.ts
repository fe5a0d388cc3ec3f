// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_STAMM_OPTIONS,
  type GetMandantStammOptionsAction,
  GetMandantStammOptionsErfolgreichAction,
  GetMandantStammOptionsFehlerAction,
} from './actions.query.mandant-stamm-options';

/**
 * Joins the GET_MANDANT_STAMM_OPTIONS action to its query on MandantenTemplatesService and turns
 * the response or the error into the matching outcome action.
 */
@Injectable()
export class ApiMandantStammOptionsEffects {
  /**
   * The callback destructures each action anew, so optPayload belongs to that one request and is
   * not shared between requests.
   */
  readonly MandantStammOptions$ = createEffect(() =>
    storeOperation(
      GET_MANDANT_STAMM_OPTIONS,
      MandantenTemplatesService,
      ({ optPayload }: GetMandantStammOptionsAction) => ({
        request: (service) => service.getMandantStammOptions(),
        success: (payload) => new GetMandantStammOptionsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMandantStammOptionsFehlerAction(error, optPayload),
      }),
    ),
  );
}
