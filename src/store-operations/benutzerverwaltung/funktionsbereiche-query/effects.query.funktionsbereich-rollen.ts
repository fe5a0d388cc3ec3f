// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_ROLLEN,
  type GetFunktionsbereichRollenAction,
  GetFunktionsbereichRollenErfolgreichAction,
  GetFunktionsbereichRollenFehlerAction,
} from './actions.query.funktionsbereich-rollen';

/**
 * Answers the start action of this query by calling the service with the action's id and mapping
 * the outcome to a new action. NgRx dispatches what the effect emits, which is how the outcome
 * gets to the reducers.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichRollenEffects {
  readonly FunktionsbereichRollen$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_ROLLEN,
      FunktionsbereicheQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichRollenAction) => ({
        request: (service) => service.getFunktionsbereichRollen(funktionsbereich_id),
        success: (payload) => new GetFunktionsbereichRollenErfolgreichAction(payload, funktionsbereich_id, optPayload),
        // Takes the same id and optPayload as the success case, so a caller waiting for its own
        // request can recognise either ending.
        failure: (error) => new GetFunktionsbereichRollenFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
