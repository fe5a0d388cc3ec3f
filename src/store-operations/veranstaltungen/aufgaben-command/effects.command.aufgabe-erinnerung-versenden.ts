// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AufgabenCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_AUFGABE_ERINNERUNG_VERSENDEN,
  type PostAufgabeErinnerungVersendenAction,
  PostAufgabeErinnerungVersendenErfolgreichAction,
  PostAufgabeErinnerungVersendenFehlerAction,
} from './actions.command.aufgabe-erinnerung-versenden';

/**
 * Binds the Erinnerung start action to its post on AufgabenCommandService. The mapping function is
 * given the action and returns three callbacks, one to make the call and two to wrap what comes
 * back, which keeps the call itself separate from the store handling.
 */
@Injectable()
export class VeranstaltungenAufgabeErinnerungVersendenEffects {
  readonly AufgabeErinnerungVersenden$ = createEffect(() =>
    storeOperation(
      POST_AUFGABE_ERINNERUNG_VERSENDEN,
      AufgabenCommandService,
      ({ aufgabeRequest, optPayload }: PostAufgabeErinnerungVersendenAction) => ({
        // Only aufgabeRequest goes to the service; optPayload stays on the client side.
        request: (service) => service.postAufgabeErinnerungVersenden(aufgabeRequest),
        success: (payload) => new PostAufgabeErinnerungVersendenErfolgreichAction(payload, aufgabeRequest, optPayload),
        failure: (error) => new PostAufgabeErinnerungVersendenFehlerAction(error, aufgabeRequest, optPayload),
      }),
    ),
  );
}
