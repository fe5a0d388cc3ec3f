// Generated from api/kommunikation.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { KommunikationTemplatesService } from 'clients/kommunikation';
import { storeOperation } from 'vrek/store';
import {
  GET_MITTEILUNG_NOTIFICATION,
  type GetMitteilungNotificationAction,
  GetMitteilungNotificationErfolgreichAction,
  GetMitteilungNotificationFehlerAction,
} from './actions.query.mitteilung-notification';

@Injectable()
export class KommunikationMitteilungNotificationEffects {
  readonly MitteilungNotification$ = createEffect(() =>
    storeOperation(
      GET_MITTEILUNG_NOTIFICATION,
      KommunikationTemplatesService,
      ({ optPayload }: GetMitteilungNotificationAction) => ({
        request: (service) => service.getMitteilungNotification(),
        success: (payload) => new GetMitteilungNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMitteilungNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
