// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungTemplatesService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_ENTITY_TYPES,
  type GetEntityTypesAction,
  GetEntityTypesErfolgreichAction,
  GetEntityTypesFehlerAction,
} from './actions.query.entity-types';

/**
 * Connects the entity-types query to the store; the callback passed to storeOperation pairs the
 * service call with builders for the success and failure actions.
 */
@Injectable()
export class BenutzerverwaltungEntityTypesEffects {
  readonly EntityTypes$ = createEffect(() =>
    storeOperation(GET_ENTITY_TYPES, BenutzerverwaltungTemplatesService, ({ optPayload }: GetEntityTypesAction) => ({
      // The service instance arrives as an argument, so this class needs no constructor injection
      // of its own.
      request: (service) => service.getEntityTypes(),
      success: (payload) => new GetEntityTypesErfolgreichAction(payload, optPayload),
      failure: (error) => new GetEntityTypesFehlerAction(error, optPayload),
    })),
  );
}
