// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleTemplatesService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_EINLASSKONTROLLE_CONSTANTS,
  type GetEinlasskontrolleConstantsAction,
  GetEinlasskontrolleConstantsErfolgreichAction,
  GetEinlasskontrolleConstantsFehlerAction,
} from './actions.query.einlasskontrolle-constants';

/**
 * Connects the constants query to the store: the load action leads to a service call, whose
 * outcome is wrapped in a success or failure action that the reducer can handle.
 */
@Injectable()
export class EinlasskontrolleEinlasskontrolleConstantsEffects {
  readonly EinlasskontrolleConstants$ = createEffect(() =>
    storeOperation(
      GET_EINLASSKONTROLLE_CONSTANTS,
      EinlasskontrolleTemplatesService,
      ({ optPayload }: GetEinlasskontrolleConstantsAction) => ({
        // The call needs no data from the action; optPayload is not sent to the service.
        request: (service) => service.getEinlasskontrolleConstants(),
        success: (payload) => new GetEinlasskontrolleConstantsErfolgreichAction(payload, optPayload),
        // Keeps the trigger's context on the error path as well, matching the success path.
        failure: (error) => new GetEinlasskontrolleConstantsFehlerAction(error, optPayload),
      }),
    ),
  );
}
