// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungTemplatesService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_IDENTIFIER,
  type GetBenutzerIdentifierAction,
  GetBenutzerIdentifierErfolgreichAction,
  GetBenutzerIdentifierFehlerAction,
} from './actions.query.benutzer-identifier';

/**
 * Connects the BenutzerIdentifier query to the store: for a trigger action, the callback gives
 * storeOperation the service call and the two functions that turn its outcome into an action.
 */
@Injectable()
export class BenutzerverwaltungBenutzerIdentifierEffects {
  readonly BenutzerIdentifier$ = createEffect(() =>
    storeOperation(
      GET_BENUTZER_IDENTIFIER,
      BenutzerverwaltungTemplatesService,
      ({ optPayload }: GetBenutzerIdentifierAction) => ({
        request: (service) => service.getBenutzerIdentifier(),
        // optPayload comes from the trigger through the closure, so a result stays tied to the
        // action that caused it.
        success: (payload) => new GetBenutzerIdentifierErfolgreichAction(payload, optPayload),
        failure: (error) => new GetBenutzerIdentifierFehlerAction(error, optPayload),
      }),
    ),
  );
}
