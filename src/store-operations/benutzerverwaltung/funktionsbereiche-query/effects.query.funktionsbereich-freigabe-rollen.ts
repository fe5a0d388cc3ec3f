// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN,
  type GetFunktionsbereichFreigabeRollenAction,
  GetFunktionsbereichFreigabeRollenErfolgreichAction,
  GetFunktionsbereichFreigabeRollenFehlerAction,
} from './actions.query.funktionsbereich-freigabe-rollen';

/**
 * Links the start action of this query to one service call and converts its result into a success
 * or failure action. The id and optPayload are read once from the start action and reused by all
 * three callbacks, so request and outcome refer to the same id.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichFreigabeRollenEffects {
  readonly FunktionsbereichFreigabeRollen$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_FREIGABE_ROLLEN,
      FunktionsbereicheQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichFreigabeRollenAction) => ({
        // Only the id goes to the service; optPayload stays on the client side and reappears in
        // the outcome action.
        request: (service) => service.getFunktionsbereichFreigabeRollen(funktionsbereich_id),
        success: (payload) =>
          new GetFunktionsbereichFreigabeRollenErfolgreichAction(payload, funktionsbereich_id, optPayload),
        failure: (error) => new GetFunktionsbereichFreigabeRollenFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
