// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungTemplatesService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_DISPLAYSTEUERUNG_CONSTANTS,
  type GetDisplaysteuerungConstantsAction,
  GetDisplaysteuerungConstantsErfolgreichAction,
  GetDisplaysteuerungConstantsFehlerAction,
} from './actions.query.displaysteuerung-constants';

/**
 * Runs the constants query on the templates service in response to its start action and puts the
 * answer into a success or failure action.
 */
@Injectable()
export class DisplaysteuerungDisplaysteuerungConstantsEffects {
  readonly DisplaysteuerungConstants$ = createEffect(() =>
    storeOperation(
      GET_DISPLAYSTEUERUNG_CONSTANTS,
      DisplaysteuerungTemplatesService,
      ({ optPayload }: GetDisplaysteuerungConstantsAction) => ({
        request: (service) => service.getDisplaysteuerungConstants(),
        success: (payload) => new GetDisplaysteuerungConstantsErfolgreichAction(payload, optPayload),
        // Passing optPayload on here matters as much as on success: without it the action would
        // fall back to null and the caller's context would be lost.
        failure: (error) => new GetDisplaysteuerungConstantsFehlerAction(error, optPayload),
      }),
    ),
  );
}
