// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_FREIGEBEN,
  type PostAufgabeFreigebenAction,
  PostAufgabeFreigebenErfolgreichAction,
  PostAufgabeFreigebenFehlerAction,
} from './actions.command.aufgabe-freigeben';

/**
 * Carries out the Freigeben command: the start action supplies an AufgabeFreigebenRequest, the
 * service posts it, and the outcome is expressed as a success or failure action. The class holds
 * no state between calls.
 */
@Injectable()
export class VeranstaltungenAufgabeFreigebenEffects {
  readonly AufgabeFreigeben$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_FREIGEBEN,
      AufgabenCommandService,
      ({ aufgabeFreigebenRequest, optPayload }: PostAufgabeFreigebenAction) => ({
        request: (service) => service.postAufgabeFreigeben(aufgabeFreigebenRequest),
        success: (payload) => new PostAufgabeFreigebenErfolgreichAction(payload, aufgabeFreigebenRequest, optPayload),
        // The error takes the payload position; request and optPayload follow as in the success
        // case.
        failure: (error) => new PostAufgabeFreigebenFehlerAction(error, aufgabeFreigebenRequest, optPayload),
      }),
    ),
  );
}
