// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNG_IDENTIFIER,
  type GetMitteilungIdentifierAction,
  GetMitteilungIdentifierErfolgreichAction,
  GetMitteilungIdentifierFehlerAction,
} from './actions.query.mitteilung-identifier';

@Injectable()
export class KommunikationMitteilungIdentifierEffects {
  readonly MitteilungIdentifier$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNG_IDENTIFIER,
      KommunikationTemplatesService,
      ({ optPayload }: GetMitteilungIdentifierAction) => ({
        request: (service) => service.getMitteilungIdentifier(),
        success: (payload) => new GetMitteilungIdentifierErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMitteilungIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
