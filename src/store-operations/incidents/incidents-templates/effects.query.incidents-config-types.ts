// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_CONFIG_TYPES,
  type GetIncidentsConfigTypesAction,
  GetIncidentsConfigTypesErfolgreichAction,
  GetIncidentsConfigTypesFehlerAction,
} from './actions.query.incidents-config-types';

/**
 * Fetches the incident config types on their load action and passes the response or the error back
 * to the store as an action.
 */
@Injectable()
export class IncidentsIncidentsConfigTypesEffects {
  readonly IncidentsConfigTypes$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_CONFIG_TYPES,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentsConfigTypesAction) => ({
        request: (service) => service.getIncidentsConfigTypes(),
        // The success action declares its payload as unknown, so this line compiles for any
        // response type and does not check its shape.
        success: (payload) => new GetIncidentsConfigTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentsConfigTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
