// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN,
  type PostAufgabenBenutzerBerechtigungenHinzufuegenAction,
  PostAufgabenBenutzerBerechtigungenHinzufuegenErfolgreichAction,
  PostAufgabenBenutzerBerechtigungenHinzufuegenFehlerAction,
} from './actions.command.aufgaben-benutzer-berechtigungen-hinzufuegen';

/**
 * Takes the same request type as the removal effect, so the trigger constant, the service method
 * and the outcome classes must all belong to adding; a mix-up in the service method could pass the
 * type check.
 */
@Injectable()
export class VeranstaltungenAufgabenBenutzerBerechtigungenHinzufuegenEffects {
  readonly AufgabenBenutzerBerechtigungenHinzufuegen$ = createEffect(() =>
    storeOperation(
      POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN,
      AdminCommandService,
      ({ aufgabenBenutzerIdsRequest, optPayload }: PostAufgabenBenutzerBerechtigungenHinzufuegenAction) => ({
        // Deferred until a service is supplied, so mapping the action has no side effect of its
        // own.
        request: (service) => service.postAufgabenBenutzerBerechtigungenHinzufuegen(aufgabenBenutzerIdsRequest),
        success: (payload) =>
          new PostAufgabenBenutzerBerechtigungenHinzufuegenErfolgreichAction(
            payload,
            aufgabenBenutzerIdsRequest,
            optPayload,
          ),
        // The ids go along with the error, which lets a handler undo an early change or offer the
        // same request again.
        failure: (error) =>
          new PostAufgabenBenutzerBerechtigungenHinzufuegenFehlerAction(error, aufgabenBenutzerIdsRequest, optPayload),
      }),
    ),
  );
}
