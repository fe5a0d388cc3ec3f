// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_MEIN_DIENSTPLAN_NOTIFICATION,
  type GetMeinDienstplanNotificationAction,
  GetMeinDienstplanNotificationErfolgreichAction,
  GetMeinDienstplanNotificationFehlerAction,
} from './actions.query.mein-dienstplan-notification';

/**
 * Binds the Mein Dienstplan notification query to its client method and result actions. Reading or
 * storing the answer is left to whatever handles those actions.
 */
@Injectable()
export class VeranstaltungenMeinDienstplanNotificationEffects {
  /**
   * The action type selects the trigger, and the annotation on the callback's parameter must name
   * the matching action class.
   */
  readonly MeinDienstplanNotification$ = createEffect(() =>
    storeOperation(
      GET_MEIN_DIENSTPLAN_NOTIFICATION,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetMeinDienstplanNotificationAction) => ({
        request: (service) => service.getMeinDienstplanNotification(),
        // Hands the answer on as it came, without reshaping it here.
        success: (payload) => new GetMeinDienstplanNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetMeinDienstplanNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
