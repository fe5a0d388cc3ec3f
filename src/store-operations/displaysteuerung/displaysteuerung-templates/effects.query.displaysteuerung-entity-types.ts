// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungTemplatesService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_DISPLAYSTEUERUNG_ENTITY_TYPES,
  type GetDisplaysteuerungEntityTypesAction,
  GetDisplaysteuerungEntityTypesErfolgreichAction,
  GetDisplaysteuerungEntityTypesFehlerAction,
} from './actions.query.displaysteuerung-entity-types';

/**
 * Runs the entity types query on the templates service when its start action is dispatched and
 * reports the result as a success or failure action.
 */
@Injectable()
export class DisplaysteuerungDisplaysteuerungEntityTypesEffects {
  /**
   * The start action's constant and the parameter type of the mapping function must belong
   * together, since the function destructures fields of exactly that action.
   */
  readonly DisplaysteuerungEntityTypes$ = createEffect(() =>
    storeOperation(
      GET_DISPLAYSTEUERUNG_ENTITY_TYPES,
      DisplaysteuerungTemplatesService,
      ({ optPayload }: GetDisplaysteuerungEntityTypesAction) => ({
        request: (service) => service.getDisplaysteuerungEntityTypes(),
        success: (payload) => new GetDisplaysteuerungEntityTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetDisplaysteuerungEntityTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
