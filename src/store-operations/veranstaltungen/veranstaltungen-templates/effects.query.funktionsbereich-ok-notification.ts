// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_OK_NOTIFICATION,
  type GetFunktionsbereichOkNotificationAction,
  GetFunktionsbereichOkNotificationErfolgreichAction,
  GetFunktionsbereichOkNotificationFehlerAction,
} from './actions.query.funktionsbereich-ok-notification';

/**
 * Leads from the GET_FUNKTIONSBEREICH_OK_NOTIFICATION action through the templates service to a
 * result action. The Ok belongs to the notification asked for and says nothing about whether the
 * request succeeded.
 */
@Injectable()
export class VeranstaltungenFunktionsbereichOkNotificationEffects {
  readonly FunktionsbereichOkNotification$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_OK_NOTIFICATION,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetFunktionsbereichOkNotificationAction) => ({
        // Called without arguments, so two triggering actions differ only in the optPayload that
        // their results carry.
        request: (service) => service.getFunktionsbereichOkNotification(),
        success: (payload) => new GetFunktionsbereichOkNotificationErfolgreichAction(payload, optPayload),
        // Built from the error and the trigger's optPayload, with no partial answer.
        failure: (error) => new GetFunktionsbereichOkNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
