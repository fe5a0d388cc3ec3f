// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenTemplatesService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_AUFGABE_IDENTIFIER,
  type GetAufgabeIdentifierAction,
  GetAufgabeIdentifierErfolgreichAction,
  GetAufgabeIdentifierFehlerAction,
} from './actions.query.aufgabe-identifier';

/**
 * Turns a GET_AUFGABE_IDENTIFIER action into a service call whose outcome is described by a
 * success or a failure action.
 */
@Injectable()
export class VeranstaltungenAufgabeIdentifierEffects {
  /**
   * By default createEffect dispatches what its stream emits, so an emitted result action returns
   * to the store.
   */
  readonly AufgabeIdentifier$ = createEffect(() =>
    storeOperation(
      GET_AUFGABE_IDENTIFIER,
      VeranstaltungenTemplatesService,
      ({ optPayload }: GetAufgabeIdentifierAction) => ({
        request: (service) => service.getAufgabeIdentifier(),
        // Passing optPayload on lets a receiver link this answer to the action that asked for it.
        success: (payload) => new GetAufgabeIdentifierErfolgreichAction(payload, optPayload),
        failure: (error) => new GetAufgabeIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
