// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { BenutzerverwaltungQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_BENUTZER_LISTE,
  type GetBenutzerListeAction,
  GetBenutzerListeErfolgreichAction,
  GetBenutzerListeFehlerAction,
} from './actions.query.benutzer-liste';

/**
 * Calls getBenutzerListe for the trigger action and reports the outcome as a success or failure
 * action carrying the trigger's optPayload.
 */
@Injectable()
export class BenutzerverwaltungBenutzerListeEffects {
  readonly BenutzerListe$ = createEffect(() =>
    storeOperation(GET_BENUTZER_LISTE, BenutzerverwaltungQueryService, ({ optPayload }: GetBenutzerListeAction) => ({
      request: (service) => service.getBenutzerListe(),
      // The response comes first; since both parameters are unknown, a swapped order would still
      // compile.
      success: (payload) => new GetBenutzerListeErfolgreichAction(payload, optPayload),
      failure: (error) => new GetBenutzerListeFehlerAction(error, optPayload),
    })),
  );
}
