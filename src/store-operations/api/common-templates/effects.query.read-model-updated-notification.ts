// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_READ_MODEL_UPDATED_NOTIFICATION,
  type GetReadModelUpdatedNotificationAction,
  GetReadModelUpdatedNotificationErfolgreichAction,
  GetReadModelUpdatedNotificationFehlerAction,
} from './actions.query.read-model-updated-notification';

/**
 * Ties the GET_READ_MODEL_UPDATED_NOTIFICATION action to its call on CommonTemplatesService. One
 * callback makes the request and two others turn its result or its error into the action that
 * reports the outcome.
 */
@Injectable()
export class ApiReadModelUpdatedNotificationEffects {
  readonly ReadModelUpdatedNotification$ = createEffect(() =>
    storeOperation(
      GET_READ_MODEL_UPDATED_NOTIFICATION,
      CommonTemplatesService,
      ({ optPayload }: GetReadModelUpdatedNotificationAction) => ({
        request: (service) => service.getReadModelUpdatedNotification(),
        success: (payload) => new GetReadModelUpdatedNotificationErfolgreichAction(payload, optPayload),
        // Hands back the same optPayload as the success case, so a caller can match either outcome
        // to the action it dispatched.
        failure: (error) => new GetReadModelUpdatedNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
