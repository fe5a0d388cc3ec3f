// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN,
  type GetPruefplanPruefobjekteAdminAction,
  GetPruefplanPruefobjekteAdminErfolgreichAction,
  GetPruefplanPruefobjekteAdminFehlerAction,
} from './actions.query.pruefplan-pruefobjekte-admin';

/**
 * Loads for a whole plan, so the action has no pruefobjekt_id and neither do the results. Use the
 * singular effect's action when a single object is wanted.
 */
@Injectable()
export class QschecksPruefplanPruefobjekteAdminEffects {
  readonly PruefplanPruefobjekteAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, optPayload }: GetPruefplanPruefobjekteAdminAction) => ({
        // One id in, one service call out; the response is passed on below without being reshaped.
        request: (service) => service.getPruefplanPruefobjekteAdmin(pruefplan_id),
        success: (payload) => new GetPruefplanPruefobjekteAdminErfolgreichAction(payload, pruefplan_id, optPayload),
        // With id 'p1' and no optPayload, the failure action holds the error, 'p1' and null.
        failure: (error) => new GetPruefplanPruefobjekteAdminFehlerAction(error, pruefplan_id, optPayload),
      }),
    ),
  );
}
