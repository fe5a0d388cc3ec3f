// Generated from api/displaysteuerung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { DisplaysteuerungTemplatesService } from 'clients/displaysteuerung';
import { storeOperation } from 'vrek/store';
import {
  GET_DISPLAYSTEUERUNG_CONFIG_TYPES,
  type GetDisplaysteuerungConfigTypesAction,
  GetDisplaysteuerungConfigTypesErfolgreichAction,
  GetDisplaysteuerungConfigTypesFehlerAction,
} from './actions.query.displaysteuerung-config-types';

/**
 * Runs the config types query on the templates service when its start action arrives and maps the
 * answer to a success or failure action.
 */
@Injectable()
export class DisplaysteuerungDisplaysteuerungConfigTypesEffects {
  readonly DisplaysteuerungConfigTypes$ = createEffect(() =>
    storeOperation(
      GET_DISPLAYSTEUERUNG_CONFIG_TYPES,
      DisplaysteuerungTemplatesService,
      ({ optPayload }: GetDisplaysteuerungConfigTypesAction) => ({
        // Nothing from the action reaches the service, so two dispatches with different optPayload
        // values make the same call and differ only in their outcome actions.
        request: (service) => service.getDisplaysteuerungConfigTypes(),
        success: (payload) => new GetDisplaysteuerungConfigTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetDisplaysteuerungConfigTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
