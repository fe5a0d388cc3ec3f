// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_COMMAND_FAILED_NOTIFICATION,
  type GetCommandFailedNotificationAction,
  GetCommandFailedNotificationErfolgreichAction,
  GetCommandFailedNotificationFehlerAction,
} from './actions.query.command-failed-notification';

@Injectable()
export class ApiCommandFailedNotificationEffects {
  readonly CommandFailedNotification$ = createEffect(() =>
    storeOperation(
      GET_COMMAND_FAILED_NOTIFICATION,
      CommonTemplatesService,
      ({ optPayload }: GetCommandFailedNotificationAction) => ({
        request: (service) => service.getCommandFailedNotification(),
        success: (payload) => new GetCommandFailedNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetCommandFailedNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
