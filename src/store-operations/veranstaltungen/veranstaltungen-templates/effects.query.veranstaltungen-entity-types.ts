// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_ENTITY_TYPES,
  type GetVeranstaltungenEntityTypesAction,
  GetVeranstaltungenEntityTypesErfolgreichAction,
  GetVeranstaltungenEntityTypesFehlerAction,
} from './actions.query.veranstaltungen-entity-types';

/**
 * Relates the entity types query to its trigger, its client method and its two result actions;
 * these four must belong to the same query.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenEntityTypesEffects {
  readonly VeranstaltungenEntityTypes$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_ENTITY_TYPES,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetVeranstaltungenEntityTypesAction) => ({
        // Returns the request to storeOperation instead of subscribing to it here.
        request: (service) => service.getVeranstaltungenEntityTypes(),
        // The answer's type comes from the client method, so a change there shows up at this
        // constructor.
        success: (payload) => new GetVeranstaltungenEntityTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenEntityTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
