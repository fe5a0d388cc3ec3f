// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleTemplatesService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_EINLASSKONTROLLE_CORONA_CHECK_CODES,
  type GetEinlasskontrolleCoronaCheckCodesAction,
  GetEinlasskontrolleCoronaCheckCodesErfolgreichAction,
  GetEinlasskontrolleCoronaCheckCodesFehlerAction,
} from './actions.query.einlasskontrolle-corona-check-codes';

/**
 * Loads the corona check codes when their load action arrives and reports back through a success
 * or failure action. The action class is imported as a type only, so matching rests on the string
 * constant, not on instanceof.
 */
@Injectable()
export class EinlasskontrolleEinlasskontrolleCoronaCheckCodesEffects {
  readonly EinlasskontrolleCoronaCheckCodes$ = createEffect(() =>
    storeOperation(
      GET_EINLASSKONTROLLE_CORONA_CHECK_CODES,
      EinlasskontrolleTemplatesService,
      ({ optPayload }: GetEinlasskontrolleCoronaCheckCodesAction) => ({
        // Takes nothing from the action, so repeated triggers ask for the same resource.
        request: (service) => service.getEinlasskontrolleCoronaCheckCodes(),
        // The result is passed on unchanged, typed as unknown in the action.
        success: (payload) => new GetEinlasskontrolleCoronaCheckCodesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetEinlasskontrolleCoronaCheckCodesFehlerAction(error, optPayload),
      }),
    ),
  );
}
