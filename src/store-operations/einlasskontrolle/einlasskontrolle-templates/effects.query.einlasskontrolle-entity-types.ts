// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleTemplatesService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_EINLASSKONTROLLE_ENTITY_TYPES,
  type GetEinlasskontrolleEntityTypesAction,
  GetEinlasskontrolleEntityTypesErfolgreichAction,
  GetEinlasskontrolleEntityTypesFehlerAction,
} from './actions.query.einlasskontrolle-entity-types';

/**
 * Loads the entity types in answer to their load action. The constant given to storeOperation and
 * the action type annotated on the callback describe the same action and have to be changed
 * together.
 */
@Injectable()
export class EinlasskontrolleEinlasskontrolleEntityTypesEffects {
  readonly EinlasskontrolleEntityTypes$ = createEffect(() =>
    storeOperation(
      GET_EINLASSKONTROLLE_ENTITY_TYPES,
      EinlasskontrolleTemplatesService,
      ({ optPayload }: GetEinlasskontrolleEntityTypesAction) => ({
        // The service method has no parameters here, so the trigger cannot filter the list.
        request: (service) => service.getEinlasskontrolleEntityTypes(),
        success: (payload) => new GetEinlasskontrolleEntityTypesErfolgreichAction(payload, optPayload),
        // Wraps the error as payload, giving reducers a plain action to handle.
        failure: (error) => new GetEinlasskontrolleEntityTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
