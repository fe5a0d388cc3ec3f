// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_KOMMUNIKATION_ENTITY_TYPES,
  type GetKommunikationEntityTypesAction,
  GetKommunikationEntityTypesErfolgreichAction,
  GetKommunikationEntityTypesFehlerAction,
} from './actions.query.kommunikation-entity-types';

@Injectable()
export class KommunikationKommunikationEntityTypesEffects {
  readonly KommunikationEntityTypes$ = createEffect(() =>
    storeOperation(
      GET_KOMMUNIKATION_ENTITY_TYPES,
      KommunikationTemplatesService,
      ({ optPayload }: GetKommunikationEntityTypesAction) => ({
        request: (service) => service.getKommunikationEntityTypes(),
        success: (payload) => new GetKommunikationEntityTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetKommunikationEntityTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
