// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_DEAKTIVIEREN,
  type PostAufgabeDeaktivierenAction,
  PostAufgabeDeaktivierenErfolgreichAction,
  PostAufgabeDeaktivierenFehlerAction,
} from './actions.command.aufgabe-deaktivieren';

/**
 * The mapping function closes over one action's request and optPayload, so the outcome refers to
 * the same action that caused the call, even if others are dispatched meanwhile.
 */
@Injectable()
export class VeranstaltungenAufgabeDeaktivierenEffects {
  readonly AufgabeDeaktivieren$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_DEAKTIVIEREN,
      AdminCommandService,
      ({ aufgabeRequest, optPayload }: PostAufgabeDeaktivierenAction) => ({
        // Only the request goes to the service.
        request: (service) => service.postAufgabeDeaktivieren(aufgabeRequest),
        // An optPayload of "dialog" on the trigger arrives here unchanged as "dialog".
        success: (payload) => new PostAufgabeDeaktivierenErfolgreichAction(payload, aufgabeRequest, optPayload),
        failure: (error) => new PostAufgabeDeaktivierenFehlerAction(error, aufgabeRequest, optPayload),
      }),
    ),
  );
}
