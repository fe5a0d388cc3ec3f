// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_INCIDENTS_ENTITY_TYPES,
  type GetIncidentsEntityTypesAction,
  GetIncidentsEntityTypesErfolgreichAction,
  GetIncidentsEntityTypesFehlerAction,
} from './actions.query.incidents-entity-types';

/**
 * Turns the load action for the entity types into a service request and its outcome into a success
 * or error action.
 */
@Injectable()
export class IncidentsIncidentsEntityTypesEffects {
  /**
   * The actions created here have types other than the one listened for, so an outcome does not
   * trigger the same effect again.
   */
  readonly IncidentsEntityTypes$ = createEffect(() =>
    storeOperation(
      GET_INCIDENTS_ENTITY_TYPES,
      IncidentsTemplatesService,
      ({ optPayload }: GetIncidentsEntityTypesAction) => ({
        request: (service) => service.getIncidentsEntityTypes(),
        success: (payload) => new GetIncidentsEntityTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetIncidentsEntityTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
