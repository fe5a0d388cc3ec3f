// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MY_NOTIFICATION_MESSAGE,
  type GetMyNotificationMessageAction,
  GetMyNotificationMessageErfolgreichAction,
  GetMyNotificationMessageFehlerAction,
} from './actions.query.my-notification-message';

/**
 * Connects the GET_MY_NOTIFICATION_MESSAGE action to CommonTemplatesService and wraps the outcome
 * in a success or failure action. The class keeps no state of its own; storeOperation receives the
 * callbacks and decides when they run.
 */
@Injectable()
export class ApiMyNotificationMessageEffects {
  readonly MyNotificationMessage$ = createEffect(() =>
    storeOperation(
      GET_MY_NOTIFICATION_MESSAGE,
      CommonTemplatesService,
      ({ optPayload }: GetMyNotificationMessageAction) => ({
        // Nothing from the action goes into the call; optPayload only travels on to the outcome
        // actions.
        request: (service) => service.getMyNotificationMessage(),
        success: (payload) => new GetMyNotificationMessageErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMyNotificationMessageFehlerAction(error, optPayload),
      }),
    ),
  );
}
