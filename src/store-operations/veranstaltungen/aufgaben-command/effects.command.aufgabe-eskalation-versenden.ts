// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_ESKALATION_VERSENDEN,
  type PostAufgabeEskalationVersendenAction,
  PostAufgabeEskalationVersendenErfolgreichAction,
  PostAufgabeEskalationVersendenFehlerAction,
} from './actions.command.aufgabe-eskalation-versenden';

/**
 * Binds the Eskalation start action to its post and wraps the reply or error in the matching
 * action. The constant and the action type in the callback's parameter must belong together, since
 * the fields are destructured from whatever action carries that string.
 */
@Injectable()
export class VeranstaltungenAufgabeEskalationVersendenEffects {
  readonly AufgabeEskalationVersenden$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_ESKALATION_VERSENDEN,
      AufgabenCommandService,
      ({ aufgabeRequest, optPayload }: PostAufgabeEskalationVersendenAction) => ({
        request: (service) => service.postAufgabeEskalationVersenden(aufgabeRequest),
        // Hands optPayload through untouched, so the dispatcher's context reaches the reducer.
        success: (payload) => new PostAufgabeEskalationVersendenErfolgreichAction(payload, aufgabeRequest, optPayload),
        failure: (error) => new PostAufgabeEskalationVersendenFehlerAction(error, aufgabeRequest, optPayload),
      }),
    ),
  );
}
