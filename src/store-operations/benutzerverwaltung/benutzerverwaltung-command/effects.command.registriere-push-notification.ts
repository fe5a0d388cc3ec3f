// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungCommandService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  POST_REGISTRIERE_PUSH_NOTIFICATION,
  type PostRegistrierePushNotificationAction,
  PostRegistrierePushNotificationErfolgreichAction,
  PostRegistrierePushNotificationFehlerAction,
} from './actions.command.registriere-push-notification';

/**
 * Sends the push notification request from the trigger action through
 * BenutzerverwaltungCommandService and reports back with a success or failure action. The mapper
 * runs on one trigger action, so its callbacks share that action's request and optPayload.
 */
@Injectable()
export class BenutzerverwaltungRegistrierePushNotificationEffects {
  /**
   * The field has to stay a createEffect result on the class, since that is how NgRx finds the
   * effects of a registered class.
   */
  readonly RegistrierePushNotification$ = createEffect(() =>
    storeOperation(
      POST_REGISTRIERE_PUSH_NOTIFICATION,
      BenutzerverwaltungCommandService,
      ({ benutzerPushNotificationRequest, optPayload }: PostRegistrierePushNotificationAction) => ({
        request: (service) => service.postRegistrierePushNotification(benutzerPushNotificationRequest),
        success: (payload) =>
          new PostRegistrierePushNotificationErfolgreichAction(payload, benutzerPushNotificationRequest, optPayload),
        failure: (error) =>
          new PostRegistrierePushNotificationFehlerAction(error, benutzerPushNotificationRequest, optPayload),
      }),
    ),
  );
}
