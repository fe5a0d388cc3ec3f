// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_API_CONFIG_TYPES,
  type GetApiConfigTypesAction,
  GetApiConfigTypesErfolgreichAction,
  GetApiConfigTypesFehlerAction,
} from './actions.query.api-config-types';

@Injectable()
export class ApiApiConfigTypesEffects {
  readonly ApiConfigTypes$ = createEffect(() =>
    storeOperation(GET_API_CONFIG_TYPES, CommonTemplatesService, ({ optPayload }: GetApiConfigTypesAction) => ({
      request: (service) => service.getApiConfigTypes(),
      success: (payload) => new GetApiConfigTypesErfolgreichAction(payload, optPayload),
      failure: (error) => new GetApiConfigTypesFehlerAction(error, optPayload),
    })),
  );
}
