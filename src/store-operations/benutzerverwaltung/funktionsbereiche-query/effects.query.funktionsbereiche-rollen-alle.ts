// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE_ROLLEN_ALLE,
  type GetFunktionsbereicheRollenAlleAction,
  GetFunktionsbereicheRollenAlleErfolgreichAction,
  GetFunktionsbereicheRollenAlleFehlerAction,
} from './actions.query.funktionsbereiche-rollen-alle';

/**
 * Performs this query each time storeOperation passes on its start action, and maps the response
 * or error to the matching outcome action. The start type constant and the action type in the
 * mapping function must belong to the same operation, because the destructuring relies on that
 * action's fields.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereicheRollenAlleEffects {
  readonly FunktionsbereicheRollenAlle$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE_ROLLEN_ALLE,
      FunktionsbereicheQueryService,
      ({ optPayload }: GetFunktionsbereicheRollenAlleAction) => ({
        request: (service) => service.getFunktionsbereicheRollenAlle(),
        // The response goes first and optPayload second; both are unknown, so the compiler would
        // accept them reversed.
        success: (payload) => new GetFunktionsbereicheRollenAlleErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereicheRollenAlleFehlerAction(error, optPayload),
      }),
    ),
  );
}
