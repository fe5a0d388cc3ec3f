// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_OK_ERFASSEN,
  type PostAufgabeOkErfassenAction,
  PostAufgabeOkErfassenErfolgreichAction,
  PostAufgabeOkErfassenFehlerAction,
} from './actions.command.aufgabe-ok-erfassen';

/**
 * Posts the "OK" result for a task and converts the reply into an outcome action. The trigger
 * constant, the service method and both outcome classes have to name the same command, or the
 * reducer would hear of the wrong one.
 */
@Injectable()
export class VeranstaltungenAufgabeOkErfassenEffects {
  readonly AufgabeOkErfassen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_OK_ERFASSEN,
      AufgabenCommandService,
      ({ aufgabeRequest, optPayload }: PostAufgabeOkErfassenAction) => ({
        request: (service) => service.postAufgabeOkErfassen(aufgabeRequest),
        success: (payload) => new PostAufgabeOkErfassenErfolgreichAction(payload, aufgabeRequest, optPayload),
        // Gives the reducer the error together with the request that caused it.
        failure: (error) => new PostAufgabeOkErfassenFehlerAction(error, aufgabeRequest, optPayload),
      }),
    ),
  );
}
