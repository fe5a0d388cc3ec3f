// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantenTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_MANDANT_NOTIFICATION_TYPES,
  type GetMandantNotificationTypesAction,
  GetMandantNotificationTypesErfolgreichAction,
  GetMandantNotificationTypesFehlerAction,
} from './actions.query.mandant-notification-types';

/**
 * Loads the notification types through MandantenTemplatesService when
 * GET_MANDANT_NOTIFICATION_TYPES is dispatched, and reports the list or the error as an action.
 */
@Injectable()
export class ApiMandantNotificationTypesEffects {
  readonly MandantNotificationTypes$ = createEffect(() =>
    storeOperation(
      GET_MANDANT_NOTIFICATION_TYPES,
      MandantenTemplatesService,
      ({ optPayload }: GetMandantNotificationTypesAction) => ({
        request: (service) => service.getMandantNotificationTypes(),
        // The list goes in as received, with no sorting or filtering, so consumers must not expect
        // more order than the service gives.
        success: (payload) => new GetMandantNotificationTypesErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMandantNotificationTypesFehlerAction(error, optPayload),
      }),
    ),
  );
}
