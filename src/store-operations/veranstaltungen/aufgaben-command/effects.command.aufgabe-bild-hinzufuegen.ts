// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_BILD_HINZUFUEGEN,
  type PostAufgabeBildHinzufuegenAction,
  PostAufgabeBildHinzufuegenErfolgreichAction,
  PostAufgabeBildHinzufuegenFehlerAction,
} from './actions.command.aufgabe-bild-hinzufuegen';

/**
 * Runs the post that adds an image whenever the start action arrives, and describes how its result
 * becomes a success or failure action. The callbacks share the request and optPayload taken from
 * that one action.
 */
@Injectable()
export class VeranstaltungenAufgabeBildHinzufuegenEffects {
  readonly AufgabeBildHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_BILD_HINZUFUEGEN,
      AufgabenCommandService,
      ({ aufgabeBildRequest, optPayload }: PostAufgabeBildHinzufuegenAction) => ({
        request: (service) => service.postAufgabeBildHinzufuegen(aufgabeBildRequest),
        success: (payload) => new PostAufgabeBildHinzufuegenErfolgreichAction(payload, aufgabeBildRequest, optPayload),
        // Its type differs from the trigger's, so dispatching it does not start the effect again.
        failure: (error) => new PostAufgabeBildHinzufuegenFehlerAction(error, aufgabeBildRequest, optPayload),
      }),
    ),
  );
}
