// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { CommonTemplatesService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION,
  type GetBenutzerZugriffUpdatedNotificationAction,
  GetBenutzerZugriffUpdatedNotificationErfolgreichAction,
  GetBenutzerZugriffUpdatedNotificationFehlerAction,
} from './actions.query.benutzer-zugriff-updated-notification';

@Injectable()
export class ApiBenutzerZugriffUpdatedNotificationEffects {
  readonly BenutzerZugriffUpdatedNotification$ = createEffect(() =>
    storeOperation(
      GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION,
      CommonTemplatesService,
      ({ optPayload }: GetBenutzerZugriffUpdatedNotificationAction) => ({
        request: (service) => service.getBenutzerZugriffUpdatedNotification(),
        success: (payload) => new GetBenutzerZugriffUpdatedNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetBenutzerZugriffUpdatedNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
