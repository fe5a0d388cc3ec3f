// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_NOTIFICATION_TYPES,
  type GetNotificationTypesAction,
  GetNotificationTypesErfolgreichAction,
  GetNotificationTypesFehlerAction,
} from './actions.query.notification-types';

/**
 * Answers GET_NOTIFICATION_TYPES with the result of one client call, expressed as a further
 * action. Dispatching the trigger is all a caller has to do once the effect is registered.
 */
@Injectable()
export class VeranstaltungenNotificationTypesEffects {
  readonly NotificationTypes$ = createEffect(() =>
    storeOperation(
      GET_NOTIFICATION_TYPES,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetNotificationTypesAction) => ({
        request: (service) => service.getNotificationTypes(),
        // The payload is passed through whole; optPayload follows as separate context and is not
        // merged into it.
        success: (payload) => new GetNotificationTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetNotificationTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
