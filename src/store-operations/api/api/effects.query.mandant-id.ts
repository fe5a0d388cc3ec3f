// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ApiService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_ID,
  type GetMandantIdAction,
  GetMandantIdErfolgreichAction,
  GetMandantIdFehlerAction,
} from './actions.query.mandant-id';

@Injectable()
export class ApiMandantIdEffects {
  readonly MandantId$ = createEffect(() =>
    storeOperation(GET_MANDANT_ID, ApiService, ({ optPayload }: GetMandantIdAction) => ({
      request: (service) => service.getMandantId(),
      success: (payload) => new GetMandantIdErfolgreichAction(payload, optPayload),
      failure: (error) => new GetMandantIdFehlerAction(error, optPayload),
    })),
  );
}
