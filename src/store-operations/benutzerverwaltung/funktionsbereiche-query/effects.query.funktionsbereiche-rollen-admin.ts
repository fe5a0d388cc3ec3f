// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunktionsbereicheQueryService } from 'clients/benutzerverwaltung';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN,
  type GetFunktionsbereicheRollenAdminAction,
  GetFunktionsbereicheRollenAdminErfolgreichAction,
  GetFunktionsbereicheRollenAdminFehlerAction,
} from './actions.query.funktionsbereiche-rollen-admin';

/**
 * Ties the start action of this query to its service call and reports the outcome as an action. No
 * id is involved, so optPayload is the one value carried from the start action to the outcome, and
 * the only one that can tell two dispatches apart.
 */
@Injectable()
export class BenutzerverwaltungFunktionsbereicheRollenAdminEffects {
  readonly FunktionsbereicheRollenAdmin$ = createEffect(() =>
    storeOperation(
      GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN,
      FunktionsbereicheQueryService,
      ({ optPayload }: GetFunktionsbereicheRollenAdminAction) => ({
        // Called without arguments: nothing in the action, optPayload included, influences the
        // request.
        request: (service) => service.getFunktionsbereicheRollenAdmin(),
        success: (payload) => new GetFunktionsbereicheRollenAdminErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunktionsbereicheRollenAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
