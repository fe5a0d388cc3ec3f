// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_AKTUALISIEREN,
  type PostAufgabeAktualisierenAction,
  PostAufgabeAktualisierenErfolgreichAction,
  PostAufgabeAktualisierenFehlerAction,
} from './actions.command.aufgabe-aktualisieren';

/**
 * Passes storeOperation the trigger, the service class and a function that maps one action to its
 * callbacks. createEffect is used without options, so NgRx dispatches what the stream emits.
 */
@Injectable()
export class VeranstaltungenAufgabeAktualisierenEffects {
  readonly AufgabeAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_AKTUALISIEREN,
      AdminCommandService,
      ({ aufgabeModelRequest, optPayload }: PostAufgabeAktualisierenAction) => ({
        // Sends the whole aufgabeModelRequest; optPayload stays on the client.
        request: (service) => service.postAufgabeAktualisieren(aufgabeModelRequest),
        // The order must follow the action's constructor: result, request, then optPayload.
        success: (payload) => new PostAufgabeAktualisierenErfolgreichAction(payload, aufgabeModelRequest, optPayload),
        failure: (error) => new PostAufgabeAktualisierenFehlerAction(error, aufgabeModelRequest, optPayload),
      }),
    ),
  );
}
