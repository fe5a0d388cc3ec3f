// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_NOTIFICATION_TYPES,
  type GetNotificationTypesAction,
  GetNotificationTypesErfolgreichAction,
  GetNotificationTypesFehlerAction,
} from './actions.query.notification-types';

@Injectable()
export class KommunikationNotificationTypesEffects {
  readonly NotificationTypes$ = createEffect(() =>
    storeOperation(
      GET_NOTIFICATION_TYPES,
      KommunikationTemplatesService,
      ({ optPayload }: GetNotificationTypesAction) => ({
        request: (service) => service.getNotificationTypes(),
        success: (payload) => new GetNotificationTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetNotificationTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
