// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN,
  type GetPruefplanRollenControllerAdminAction,
  GetPruefplanRollenControllerAdminErfolgreichAction,
  GetPruefplanRollenControllerAdminFehlerAction,
} from './actions.query.pruefplan-rollen-controller-admin';

/**
 * Answers the load action with a success or failure action of a different type, so its own output
 * does not match the trigger and can't start the load again.
 */
@Injectable()
export class QschecksPruefplanRollenControllerAdminEffects {
  readonly PruefplanRollenControllerAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, optPayload }: GetPruefplanRollenControllerAdminAction) => ({
        // Calls the Controller method; the Pruefer effect has the same shape, so this name and the
        // constant above must change together.
        request: (service) => service.getPruefplanRollenControllerAdmin(pruefplan_id),
        success: (payload) => new GetPruefplanRollenControllerAdminErfolgreichAction(payload, pruefplan_id, optPayload),
        // The error lands in the action's payload field, typed as RequestError.
        failure: (error) => new GetPruefplanRollenControllerAdminFehlerAction(error, pruefplan_id, optPayload),
      }),
    ),
  );
}
