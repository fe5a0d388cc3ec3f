// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANTEN_CONSTANTS,
  type GetMandantenConstantsAction,
  GetMandantenConstantsErfolgreichAction,
  GetMandantenConstantsFehlerAction,
} from './actions.query.mandanten-constants';

/**
 * Connects the GET_MANDANTEN_CONSTANTS action to MandantenTemplatesService and reports the loaded
 * constants or the error as an action.
 */
@Injectable()
export class ApiMandantenConstantsEffects {
  readonly MandantenConstants$ = createEffect(() =>
    storeOperation(
      GET_MANDANTEN_CONSTANTS,
      MandantenTemplatesService,
      ({ optPayload }: GetMandantenConstantsAction) => ({
        request: (service) => service.getMandantenConstants(),
        success: (payload) => new GetMandantenConstantsErfolgreichAction(payload, optPayload),
        // Turning the error into an action lets reducers handle a failed load like any other state
        // change.
        failure: (error) => new GetMandantenConstantsFehlerAction(error, optPayload),
      }),
    ),
  );
}
