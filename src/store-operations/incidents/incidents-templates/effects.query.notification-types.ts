// Generated from api/incidents.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { IncidentsTemplatesService } from 'clients/incidents';
import { storeOperation } from 'vrek/store';
import {
  GET_NOTIFICATION_TYPES,
  type GetNotificationTypesAction,
  GetNotificationTypesErfolgreichAction,
  GetNotificationTypesFehlerAction,
} from './actions.query.notification-types';

/**
 * Loads the notification types for their load action and reports the list or the failure back to
 * the store, together with the caller's optPayload.
 */
@Injectable()
export class IncidentsNotificationTypesEffects {
  readonly NotificationTypes$ = createEffect(() =>
    storeOperation(GET_NOTIFICATION_TYPES, IncidentsTemplatesService, ({ optPayload }: GetNotificationTypesAction) => ({
      request: (service) => service.getNotificationTypes(),
      success: (payload) => new GetNotificationTypesErfolgreichAction(payload, optPayload),
      // If the trigger was created without optPayload, null is passed on here and stays null in
      // the error action.
      failure: (error) => new GetNotificationTypesFehlerAction(error, optPayload),
    })),
  );
}
