// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_ADMIN,
  type GetPruefplanAdminAction,
  GetPruefplanAdminErfolgreichAction,
  GetPruefplanAdminFehlerAction,
} from './actions.query.pruefplan-admin';

/**
 * Turns a load action for one plan into a service call, then into a success or failure action that
 * createEffect dispatches to the store by default.
 */
@Injectable()
export class QschecksPruefplanAdminEffects {
  readonly PruefplanAdmin$ = createEffect(() =>
    storeOperation(GET_PRUEFPLAN_ADMIN, AdminQueryService, ({ pruefplan_id, optPayload }: GetPruefplanAdminAction) => ({
      // Only the plan id reaches the service.
      request: (service) => service.getPruefplanAdmin(pruefplan_id),
      // The id comes from the triggering action, not from the response, so overlapping loads of
      // different plans stay distinguishable.
      success: (payload) => new GetPruefplanAdminErfolgreichAction(payload, pruefplan_id, optPayload),
      failure: (error) => new GetPruefplanAdminFehlerAction(error, pruefplan_id, optPayload),
    })),
  );
}
