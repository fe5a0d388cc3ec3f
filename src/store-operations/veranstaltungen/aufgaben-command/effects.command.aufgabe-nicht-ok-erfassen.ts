// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_NICHT_OK_ERFASSEN,
  type PostAufgabeNichtOkErfassenAction,
  PostAufgabeNichtOkErfassenErfolgreichAction,
  PostAufgabeNichtOkErfassenFehlerAction,
} from './actions.command.aufgabe-nicht-ok-erfassen';

/**
 * Posts the "not OK" result for a task when its start action is seen. It takes the same
 * AufgabeRequest type as the OK effect, so the compiler would not notice if the two service
 * methods were swapped.
 */
@Injectable()
export class VeranstaltungenAufgabeNichtOkErfassenEffects {
  readonly AufgabeNichtOkErfassen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_NICHT_OK_ERFASSEN,
      AufgabenCommandService,
      ({ aufgabeRequest, optPayload }: PostAufgabeNichtOkErfassenAction) => ({
        request: (service) => service.postAufgabeNichtOkErfassen(aufgabeRequest),
        // Reuses the request from the trigger, which spares reducers from looking up the pending
        // call.
        success: (payload) => new PostAufgabeNichtOkErfassenErfolgreichAction(payload, aufgabeRequest, optPayload),
        failure: (error) => new PostAufgabeNichtOkErfassenFehlerAction(error, aufgabeRequest, optPayload),
      }),
    ),
  );
}
