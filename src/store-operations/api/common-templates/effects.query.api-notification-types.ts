// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_API_NOTIFICATION_TYPES,
  type GetApiNotificationTypesAction,
  GetApiNotificationTypesErfolgreichAction,
  GetApiNotificationTypesFehlerAction,
} from './actions.query.api-notification-types';

@Injectable()
export class ApiApiNotificationTypesEffects {
  readonly ApiNotificationTypes$ = createEffect(() =>
    storeOperation(
      GET_API_NOTIFICATION_TYPES,
      CommonTemplatesService,
      ({ optPayload }: GetApiNotificationTypesAction) => ({
        request: (service) => service.getApiNotificationTypes(),
        success: (payload) => new GetApiNotificationTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetApiNotificationTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
