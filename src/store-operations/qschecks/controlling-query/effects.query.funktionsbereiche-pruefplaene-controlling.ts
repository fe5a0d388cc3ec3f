// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING,
  type GetFunktionsbereichePruefplaeneControllingAction,
  GetFunktionsbereichePruefplaeneControllingErfolgreichAction,
  GetFunktionsbereichePruefplaeneControllingFehlerAction,
} from './actions.query.funktionsbereiche-pruefplaene-controlling';

/**
 * Loads the controlling data of Pruefplaene by Funktionsbereich and reports the outcome as an
 * action. The query has no parameters, so optPayload is the only value taken from the start action
 * and the only link between a result and the dispatch that caused it.
 */
@Injectable()
export class QschecksFunktionsbereichePruefplaeneControllingEffects {
  readonly FunktionsbereichePruefplaeneControlling$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING,
      ControllingQueryService,
      ({ optPayload }: GetFunktionsbereichePruefplaeneControllingAction) => ({
        request: (service) => service.getFunktionsbereichePruefplaeneControlling(),
        // With no request to repeat, optPayload directly follows the payload, where the sibling
        // effects pass the id or request.
        success: (payload) => new GetFunktionsbereichePruefplaeneControllingErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereichePruefplaeneControllingFehlerAction(error, optPayload),
      }),
    ),
  );
}
