// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_USER_INFO,
  type GetMandantUserInfoAction,
  GetMandantUserInfoErfolgreichAction,
  GetMandantUserInfoFehlerAction,
} from './actions.query.mandant-user-info';

/**
 * Loads the user info when GetMandantUserInfoAction arrives, then wraps the response or the error
 * in an action that createEffect dispatches by default.
 */
@Injectable()
export class ApiMandantUserInfoEffects {
  readonly MandantUserInfo$ = createEffect(() =>
    storeOperation(GET_MANDANT_USER_INFO, MandantenService, ({ optPayload }: GetMandantUserInfoAction) => ({
      request: (service) => service.getMandantUserInfo(),
      success: (payload) => new GetMandantUserInfoErfolgreichAction(payload, optPayload),
      // Takes the error where the success action takes the response, so reducers must check type
      // before reading payload.
      failure: (error) => new GetMandantUserInfoFehlerAction(error, optPayload),
    })),
  );
}
