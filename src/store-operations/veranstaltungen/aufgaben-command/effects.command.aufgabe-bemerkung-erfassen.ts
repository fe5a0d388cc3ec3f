// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_BEMERKUNG_ERFASSEN,
  type PostAufgabeBemerkungErfassenAction,
  PostAufgabeBemerkungErfassenErfolgreichAction,
  PostAufgabeBemerkungErfassenFehlerAction,
} from './actions.command.aufgabe-bemerkung-erfassen';

/**
 * Turns the start action for a Bemerkung into a call on AufgabenCommandService and the call's
 * result into a follow-up action. Being injectable is not enough to run it: NgRx subscribes to the
 * effect only once the class is registered as an effects class.
 */
@Injectable()
export class VeranstaltungenAufgabeBemerkungErfassenEffects {
  readonly AufgabeBemerkungErfassen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_BEMERKUNG_ERFASSEN,
      AufgabenCommandService,
      ({ aufgabeBemerkungRequest, optPayload }: PostAufgabeBemerkungErfassenAction) => ({
        request: (service) => service.postAufgabeBemerkungErfassen(aufgabeBemerkungRequest),
        // Request and optPayload come from the closure over the triggering action, so the outcome
        // matches its own call.
        success: (payload) =>
          new PostAufgabeBemerkungErfassenErfolgreichAction(payload, aufgabeBemerkungRequest, optPayload),
        failure: (error) => new PostAufgabeBemerkungErfassenFehlerAction(error, aufgabeBemerkungRequest, optPayload),
      }),
    ),
  );
}
