// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_ERINNERUNG_NOTIFICATION,
  type GetAufgabeErinnerungNotificationAction,
  GetAufgabeErinnerungNotificationErfolgreichAction,
  GetAufgabeErinnerungNotificationFehlerAction,
} from './actions.query.aufgabe-erinnerung-notification';

@Injectable()
export class VeranstaltungenAufgabeErinnerungNotificationEffects {
  readonly AufgabeErinnerungNotification$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_ERINNERUNG_NOTIFICATION,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetAufgabeErinnerungNotificationAction) => ({
        request: (service) => service.getAufgabeErinnerungNotification(),
        success: (payload) => new GetAufgabeErinnerungNotificationErfolgreichAction(payload, optPayload),
        failure: (error) => new GetAufgabeErinnerungNotificationFehlerAction(error, optPayload),
      }),
    ),
  );
}
