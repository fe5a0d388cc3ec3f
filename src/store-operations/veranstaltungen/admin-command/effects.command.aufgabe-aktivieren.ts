// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_AKTIVIEREN,
  type PostAufgabeAktivierenAction,
  PostAufgabeAktivierenErfolgreichAction,
  PostAufgabeAktivierenFehlerAction,
} from './actions.command.aufgabe-aktivieren';

/**
 * Links the trigger type to the backend call and to the two outcome actions. The class has to be
 * registered with NgRx effects, or nothing subscribes to the stream and the trigger has no result.
 */
@Injectable()
export class VeranstaltungenAufgabeAktivierenEffects {
  readonly AufgabeAktivieren$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_AKTIVIEREN,
      AdminCommandService,
      ({ aufgabeRequest, optPayload }: PostAufgabeAktivierenAction) => ({
        // A callback, so building this object sends nothing; the call is made when service is
        // supplied.
        request: (service) => service.postAufgabeAktivieren(aufgabeRequest),
        success: (payload) => new PostAufgabeAktivierenErfolgreichAction(payload, aufgabeRequest, optPayload),
        // Turns the error into an action that still names its request.
        failure: (error) => new PostAufgabeAktivierenFehlerAction(error, aufgabeRequest, optPayload),
      }),
    ),
  );
}
