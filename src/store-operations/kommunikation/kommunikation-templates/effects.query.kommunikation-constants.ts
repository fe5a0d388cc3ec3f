// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_KOMMUNIKATION_CONSTANTS,
  type GetKommunikationConstantsAction,
  GetKommunikationConstantsErfolgreichAction,
  GetKommunikationConstantsFehlerAction,
} from './actions.query.kommunikation-constants';

@Injectable()
export class KommunikationKommunikationConstantsEffects {
  readonly KommunikationConstants$ = createEffect(() =>
    storeOperation(
      GET_KOMMUNIKATION_CONSTANTS,
      KommunikationTemplatesService,
      ({ optPayload }: GetKommunikationConstantsAction) => ({
        request: (service) => service.getKommunikationConstants(),
        success: (payload) => new GetKommunikationConstantsErfolgreichAction(payload, optPayload),
        failure: (error) => new GetKommunikationConstantsFehlerAction(error, optPayload),
      }),
    ),
  );
}
