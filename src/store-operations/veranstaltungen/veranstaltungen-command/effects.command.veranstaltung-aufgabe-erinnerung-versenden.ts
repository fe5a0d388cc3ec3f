// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN,
  type PostVeranstaltungAufgabeErinnerungVersendenAction,
  PostVeranstaltungAufgabeErinnerungVersendenErfolgreichAction,
  PostVeranstaltungAufgabeErinnerungVersendenFehlerAction,
} from './actions.command.veranstaltung-aufgabe-erinnerung-versenden';

/**
 * Carries out the Erinnerung command: it takes the VeranstaltungRequest from the trigger action,
 * posts it through VeranstaltungenCommandService and gives the store a success or failure action
 * in return.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAufgabeErinnerungVersendenEffects {
  /**
   * The effect runs once NgRx has the class registered, and the actions it emits are dispatched
   * since dispatching is the default.
   */
  readonly VeranstaltungAufgabeErinnerungVersenden$ = createEffect(() =>
    storeOperation(
      POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN,
      VeranstaltungenCommandService,
      ({ veranstaltungRequest, optPayload }: PostVeranstaltungAufgabeErinnerungVersendenAction) => ({
        request: (service) => service.postVeranstaltungAufgabeErinnerungVersenden(veranstaltungRequest),
        // Reuses the request from the trigger, so the outcome names its Veranstaltung whatever the
        // response contains.
        success: (payload) =>
          new PostVeranstaltungAufgabeErinnerungVersendenErfolgreichAction(payload, veranstaltungRequest, optPayload),
        failure: (error) =>
          new PostVeranstaltungAufgabeErinnerungVersendenFehlerAction(error, veranstaltungRequest, optPayload),
      }),
    ),
  );
}
