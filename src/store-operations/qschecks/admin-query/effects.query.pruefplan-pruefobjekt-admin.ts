// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN,
  type GetPruefplanPruefobjektAdminAction,
  GetPruefplanPruefobjektAdminErfolgreichAction,
  GetPruefplanPruefobjektAdminFehlerAction,
} from './actions.query.pruefplan-pruefobjekt-admin';

/**
 * Loads one object of a plan, addressed by plan id and object id. createEffect runs its factory
 * while the field is initialised, so the stream is set up once for each instance of this class.
 */
@Injectable()
export class QschecksPruefplanPruefobjektAdminEffects {
  readonly PruefplanPruefobjektAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, pruefobjekt_id, optPayload }: GetPruefplanPruefobjektAdminAction) => ({
        // The plan id comes first, then the object id, as in the result actions.
        request: (service) => service.getPruefplanPruefobjektAdmin(pruefplan_id, pruefobjekt_id),
        success: (payload) =>
          new GetPruefplanPruefobjektAdminErfolgreichAction(payload, pruefplan_id, pruefobjekt_id, optPayload),
        // Returns an action instead of throwing, and names the object that was asked for.
        failure: (error) =>
          new GetPruefplanPruefobjektAdminFehlerAction(error, pruefplan_id, pruefobjekt_id, optPayload),
      }),
    ),
  );
}
