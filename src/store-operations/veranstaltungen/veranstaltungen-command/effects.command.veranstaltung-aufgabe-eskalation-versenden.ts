// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN,
  type PostVeranstaltungAufgabeEskalationVersendenAction,
  PostVeranstaltungAufgabeEskalationVersendenErfolgreichAction,
  PostVeranstaltungAufgabeEskalationVersendenFehlerAction,
} from './actions.command.veranstaltung-aufgabe-eskalation-versenden';

/**
 * Carries out the Eskalation command by posting the trigger's VeranstaltungRequest and translating
 * the response or error into an action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAufgabeEskalationVersendenEffects {
  /**
   * The type constant and the service method must name the same operation: the Erinnerung method
   * accepts the same request type, so the compiler would not notice a mix-up.
   */
  readonly VeranstaltungAufgabeEskalationVersenden$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_AUFGABE_ESKALATION_VERSENDEN,
      VeranstaltungenCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungAufgabeEskalationVersendenAction) => ({
        request: (service) => service.postVeranstaltungAufgabeEskalationVersenden(veranstaltungRequest),
        success: (payload) =>
          new PostVeranstaltungAufgabeEskalationVersendenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        // Error, request and optPayload travel together, so a handler can show the failure and
        // dispatch the same command again.
        failure: (error) =>
          new PostVeranstaltungAufgabeEskalationVersendenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
