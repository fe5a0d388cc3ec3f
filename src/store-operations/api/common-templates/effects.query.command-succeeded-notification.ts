// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_COMMAND_SUCCEEDED_NOTIFICATION,
  type GetCommandSucceededNotificationAction,
  GetCommandSucceededNotificationErfolgreichAction,
  GetCommandSucceededNotificationFehlerAction,
} from './actions.query.command-succeeded-notification';

@Injectable()
export class ApiCommandSucceededNotificationEffects {
  readonly CommandSucceededNotification$ = createEffect(() =>
    storeOperation(
      GET_COMMAND_SUCCEEDED_NOTIFICATION,
      CommonTemplatesService,
      ({ optPayload }: GetCommandSucceededNotificationAction) => ({
        request: (service) => service.getCommandSucceededNotification(),
        success: (payload) => new GetCommandSucceededNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetCommandSucceededNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
