// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungTemplatesService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_CONSTANTS,
  type GetConstantsAction,
  GetConstantsErfolgreichAction,
  GetConstantsFehlerAction,
} from './actions.query.constants';

/**
 * Connects the constants query to the store by giving storeOperation the trigger type, the service
 * class and a callback that describes the request and its result actions.
 */
@Injectable()
export class BenutzerverwaltungConstantsEffects {
  readonly Constants$ = createEffect(() =>
    storeOperation(GET_CONSTANTS, BenutzerverwaltungTemplatesService, ({ optPayload }: GetConstantsAction) => ({
      request: (service) => service.getConstants(),
      success: (payload) => new GetConstantsErfolgreichAction(payload, optPayload),
      // Passing the trigger's optPayload here lets failures be matched to their caller just as
      // successes are.
      failure: (error) => new GetConstantsFehlerAction(error, optPayload),
    })),
  );
}
