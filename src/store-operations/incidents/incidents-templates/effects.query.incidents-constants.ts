// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_CONSTANTS,
  type GetIncidentsConstantsAction,
  GetIncidentsConstantsErfolgreichAction,
  GetIncidentsConstantsFehlerAction,
} from './actions.query.incidents-constants';

/**
 * Fetches the incident constants when their load action arrives and dispatches the list, or the
 * error, as a new action.
 */
@Injectable()
export class IncidentsIncidentsConstantsEffects {
  readonly IncidentsConstants$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_CONSTANTS,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentsConstantsAction) => ({
        request: (service) => service.getIncidentsConstants(),
        // Argument order matters: the result goes first. With the two swapped, the second would
        // still compile, since optPayload is unknown.
        success: (payload) => new GetIncidentsConstantsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentsConstantsFehlerAction(error, optPayload),
      }),
    ),
  );
}
