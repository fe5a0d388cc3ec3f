// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_KOMMUNIKATION_CONFIG_TYPES,
  type GetKommunikationConfigTypesAction,
  GetKommunikationConfigTypesErfolgreichAction,
  GetKommunikationConfigTypesFehlerAction,
} from './actions.query.kommunikation-config-types';

@Injectable()
export class KommunikationKommunikationConfigTypesEffects {
  readonly KommunikationConfigTypes$ = createEffect(() =>
    storeOperation(
      GET_KOMMUNIKATION_CONFIG_TYPES,
      KommunikationTemplatesService,
      ({ optPayload }: GetKommunikationConfigTypesAction) => ({
        request: (service) => service.getKommunikationConfigTypes(),
        success: (payload) => new GetKommunikationConfigTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetKommunikationConfigTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
