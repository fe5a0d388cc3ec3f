// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION,
  type GetMandantenConfigUpdatedNotificationAction,
  GetMandantenConfigUpdatedNotificationErfolgreichAction,
  GetMandantenConfigUpdatedNotificationFehlerAction,
} from './actions.query.mandanten-config-updated-notification';

/**
 * Fetches the notification about updated mandanten configuration through MandantenTemplatesService
 * when its start action is dispatched. The result or the error goes back to the store as an action
 * with the original optPayload.
 */
@Injectable()
export class ApiMandantenConfigUpdatedNotificationEffects {
  readonly MandantenConfigUpdatedNotification$ = createEffect(() =>
    storeOperation(
      GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION,
      MandantenTemplatesService,
      ({ optPayload }: GetMandantenConfigUpdatedNotificationAction) => ({
        // This is a plain service call tied to the start action; nothing in this class repeats it
        // or subscribes to later updates.
        request: (service) => service.getMandantenConfigUpdatedNotification(),
        success: (payload) => new GetMandantenConfigUpdatedNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMandantenConfigUpdatedNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
