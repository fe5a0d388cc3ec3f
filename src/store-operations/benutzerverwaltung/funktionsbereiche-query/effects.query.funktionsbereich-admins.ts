// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICH_ADMINS,
  type GetFunktionsbereichAdminsAction,
  GetFunktionsbereichAdminsErfolgreichAction,
  GetFunktionsbereichAdminsFehlerAction,
} from './actions.query.funktionsbereich-admins';

/**
 * Connects the start action of this query to the service call and to the action that reports its
 * outcome. The mapping function takes the id and optPayload from the triggering action, and the
 * three callbacks close over them, so an outcome names the id it was requested for even when
 * several requests overlap.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereichAdminsEffects {
  readonly FunktionsbereichAdmins$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICH_ADMINS,
      FunktionsbereicheQueryService,
      ({ funktionsbereich_id, optPayload }: GetFunktionsbereichAdminsAction) => ({
        request: (service) => service.getFunktionsbereichAdmins(funktionsbereich_id),
        success: (payload) => new GetFunktionsbereichAdminsErfolgreichAction(payload, funktionsbereich_id, optPayload),
        // A failed request becomes an ordinary action with the same id, so state kept per id can
        // record the error in the right place.
        failure: (error) => new GetFunktionsbereichAdminsFehlerAction(error, funktionsbereich_id, optPayload),
      }),
    ),
  );
}
