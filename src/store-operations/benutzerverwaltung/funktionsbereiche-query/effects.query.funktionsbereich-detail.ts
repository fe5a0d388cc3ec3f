// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_DETAIL,
  type GetFunktionsbereichDetailAction,
  GetFunktionsbereichDetailErfolgreichAction,
  GetFunktionsbereichDetailFehlerAction,
} from './actions.query.funktionsbereich-detail';

/**
 * Runs the detail query for one id whenever its start action is dispatched, and turns the response
 * or error into a follow-up action. Class registration with NgRx is what activates the effect; the
 * field itself only describes it through storeOperation.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichDetailEffects {
  readonly FunktionsbereichDetail$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_DETAIL,
      FunktionsbereicheQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichDetailAction) => ({
        request: (service) => service.getFunktionsbereichDetail(funktionsbereich_id),
        // The response is followed by the requested id and then optPayload, so a reducer can file
        // the result by id without reading it from the untyped payload.
        success: (payload) => new GetFunktionsbereichDetailErfolgreichAction(payload, funktionsbereich_id, optPayload),
        failure: (error) => new GetFunktionsbereichDetailFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
