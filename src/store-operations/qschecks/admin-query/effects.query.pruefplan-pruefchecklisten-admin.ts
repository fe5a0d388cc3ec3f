// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN,
  type GetPruefplanPruefchecklistenAdminAction,
  GetPruefplanPruefchecklistenAdminErfolgreichAction,
  GetPruefplanPruefchecklistenAdminFehlerAction,
} from './actions.query.pruefplan-pruefchecklisten-admin';

/**
 * Loads by plan id alone; the singular counterpart also needs a checkliste_id. The trigger is
 * matched by its type constant, while the action class is imported only as a type and leaves no
 * trace at run time.
 */
@Injectable()
export class QschecksPruefplanPruefchecklistenAdminEffects {
  readonly PruefplanPruefchecklistenAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, optPayload }: GetPruefplanPruefchecklistenAdminAction) => ({
        // Runs with the id destructured from the action, so later actions don't change it.
        request: (service) => service.getPruefplanPruefchecklistenAdmin(pruefplan_id),
        // Adds the plan id to the response so the reducer knows which plan was answered.
        success: (payload) => new GetPruefplanPruefchecklistenAdminErfolgreichAction(payload, pruefplan_id, optPayload),
        failure: (error) => new GetPruefplanPruefchecklistenAdminFehlerAction(error, pruefplan_id, optPayload),
      }),
    ),
  );
}
