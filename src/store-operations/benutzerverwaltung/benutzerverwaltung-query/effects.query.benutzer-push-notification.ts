// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_PUSH_NOTIFICATION,
  type GetBenutzerPushNotificationAction,
  GetBenutzerPushNotificationErfolgreichAction,
  GetBenutzerPushNotificationFehlerAction,
} from './actions.query.benutzer-push-notification';

/**
 * Connects the push-notification query to the store. The trigger's type constant, the service
 * class and a callback go to storeOperation; the callback turns a trigger action into a request
 * plus the builders for its success and failure actions.
 */
@Injectable()
export class BenutzerverwaltungBenutzerPushNotificationEffects {
  readonly BenutzerPushNotification$ = createEffect(() =>
    storeOperation(
      GET_BENUTZER_PUSH_NOTIFICATION,
      BenutzerverwaltungQueryService,
      ({ optPayload }: GetBenutzerPushNotificationAction) => ({
        // Nothing from the action goes into this call; optPayload is kept back for the two result
        // actions.
        request: (service) => service.getBenutzerPushNotification(),
        success: (payload) => new GetBenutzerPushNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetBenutzerPushNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
