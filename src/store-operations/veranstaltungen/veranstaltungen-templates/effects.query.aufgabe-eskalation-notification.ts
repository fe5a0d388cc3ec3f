// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_ESKALATION_NOTIFICATION,
  type GetAufgabeEskalationNotificationAction,
  GetAufgabeEskalationNotificationErfolgreichAction,
  GetAufgabeEskalationNotificationFehlerAction,
} from './actions.query.aufgabe-eskalation-notification';

/**
 * Ties one action type to one call of the templates service and to the two actions that report its
 * outcome. NgRx runs the effect only once this class is registered with its effects.
 */
@Injectable()
export class VeranstaltungenAufgabeEskalationNotificationEffects {
  readonly AufgabeEskalationNotification$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_ESKALATION_NOTIFICATION,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetAufgabeEskalationNotificationAction) => ({
        // Nothing from the action goes into the call; optPayload bypasses the service.
        request: (service) => service.getAufgabeEskalationNotification(),
        // The answer comes first and optPayload second, unchanged from the triggering action.
        success: (payload) => new GetAufgabeEskalationNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetAufgabeEskalationNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
