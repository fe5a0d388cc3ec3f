// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleTemplatesService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_EINLASSKONTROLLE_CONFIG_TYPES,
  type GetEinlasskontrolleConfigTypesAction,
  GetEinlasskontrolleConfigTypesErfolgreichAction,
  GetEinlasskontrolleConfigTypesFehlerAction,
} from './actions.query.einlasskontrolle-config-types';

/**
 * Turns the load action for config types into a service call and then into a success or failure
 * action. The field initialiser sets the effect up when Angular constructs the class.
 */
@Injectable()
export class EinlasskontrolleEinlasskontrolleConfigTypesEffects {
  readonly EinlasskontrolleConfigTypes$ = createEffect(() =>
    storeOperation(
      GET_EINLASSKONTROLLE_CONFIG_TYPES,
      EinlasskontrolleTemplatesService,
      ({ optPayload }: GetEinlasskontrolleConfigTypesAction) => ({
        // The callback receives the service instance; nothing is requested until storeOperation
        // invokes it.
        request: (service) => service.getEinlasskontrolleConfigTypes(),
        // optPayload is captured from the trigger, so the result stays tied to its caller.
        success: (payload) => new GetEinlasskontrolleConfigTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetEinlasskontrolleConfigTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
