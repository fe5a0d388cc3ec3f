// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN,
  type GetFunktionsbereichChecklistenAdminAction,
  GetFunktionsbereichChecklistenAdminErfolgreichAction,
  GetFunktionsbereichChecklistenAdminFehlerAction,
} from './actions.query.funktionsbereich-checklisten-admin';

/**
 * Loads the Checklisten of one Funktionsbereich through AdminQueryService and reports the outcome
 * as an action. The key here is funktionsbereich_id, not a checkliste_id, and it is returned with
 * the payload or the error.
 */
@Injectable()
export class VeranstaltungenFunktionsbereichChecklistenAdminEffects {
  readonly FunktionsbereichChecklistenAdmin$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN,
      AdminQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichChecklistenAdminAction) => ({
        request: (service) => service.getFunktionsbereichChecklistenAdmin(funktionsbereich_id),
        // The result goes first, then the id, then the context; the constructor arguments are
        // positional, so this order has to match the action class.
        success: (payload) =>
          new GetFunktionsbereichChecklistenAdminErfolgreichAction(payload, funktionsbereich_id, optPayload),
        failure: (error) => new GetFunktionsbereichChecklistenAdminFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
