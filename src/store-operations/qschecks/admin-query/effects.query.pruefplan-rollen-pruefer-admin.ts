// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN,
  type GetPruefplanRollenPrueferAdminAction,
  GetPruefplanRollenPrueferAdminErfolgreichAction,
  GetPruefplanRollenPrueferAdminFehlerAction,
} from './actions.query.pruefplan-rollen-pruefer-admin';

/**
 * Separate from the Controller effect, with its own trigger and result types, so both can load for
 * the same plan without one result being read as the other.
 */
@Injectable()
export class QschecksPruefplanRollenPrueferAdminEffects {
  readonly PruefplanRollenPrueferAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, optPayload }: GetPruefplanRollenPrueferAdminAction) => ({
        // The plan id is the sole request parameter.
        request: (service) => service.getPruefplanRollenPrueferAdmin(pruefplan_id),
        // The response is typed unknown in the action, so code that reads it must narrow or cast
        // it first.
        success: (payload) => new GetPruefplanRollenPrueferAdminErfolgreichAction(payload, pruefplan_id, optPayload),
        failure: (error) => new GetPruefplanRollenPrueferAdminFehlerAction(error, pruefplan_id, optPayload),
      }),
    ),
  );
}
