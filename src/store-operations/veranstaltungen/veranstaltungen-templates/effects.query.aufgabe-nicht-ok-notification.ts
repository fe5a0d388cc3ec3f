// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_NICHT_OK_NOTIFICATION,
  type GetAufgabeNichtOkNotificationAction,
  GetAufgabeNichtOkNotificationErfolgreichAction,
  GetAufgabeNichtOkNotificationFehlerAction,
} from './actions.query.aufgabe-nicht-ok-notification';

/**
 * Holds a single effect, created while the class is being constructed, that maps
 * GET_AUFGABE_NICHT_OK_NOTIFICATION to a request and its two possible results.
 */
@Injectable()
export class VeranstaltungenAufgabeNichtOkNotificationEffects {
  readonly AufgabeNichtOkNotification$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_NICHT_OK_NOTIFICATION,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetAufgabeNichtOkNotificationAction) => ({
        // The service type follows from the class handed over above; the call itself takes no
        // arguments.
        request: (service) => service.getAufgabeNichtOkNotification(),
        success: (payload) => new GetAufgabeNichtOkNotificationErfolgreichAction(payload, optPayload),
        // The error takes the place of the answer, while optPayload is carried along just as on
        // success.
        failure: (error) => new GetAufgabeNichtOkNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
