// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN,
  type GetPruefplanPruefaufgabeAdminAction,
  GetPruefplanPruefaufgabeAdminErfolgreichAction,
  GetPruefplanPruefaufgabeAdminFehlerAction,
} from './actions.query.pruefplan-pruefaufgabe-admin';

/**
 * Needs three ids to address one task: plan, checklist and task. They go from the action to the
 * request and back out with the result, so a reducer can file the response without reading the
 * payload.
 */
@Injectable()
export class QschecksPruefplanPruefaufgabeAdminEffects {
  readonly PruefplanPruefaufgabeAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, checkliste_id, aufgabe_id, optPayload }: GetPruefplanPruefaufgabeAdminAction) => ({
        // For ids 'p', 'c' and 'a' the call is ('p', 'c', 'a'); the success action then gets the
        // payload, 'p', 'c', 'a' and optPayload.
        request: (service) => service.getPruefplanPruefaufgabeAdmin(pruefplan_id, checkliste_id, aufgabe_id),
        success: (payload) =>
          new GetPruefplanPruefaufgabeAdminErfolgreichAction(
            payload,
            pruefplan_id,
            checkliste_id,
            aufgabe_id,
            optPayload,
          ),
        // Keeps the full set of ids, since the plan id alone would not tell which task failed to
        // load.
        failure: (error) =>
          new GetPruefplanPruefaufgabeAdminFehlerAction(error, pruefplan_id, checkliste_id, aufgabe_id, optPayload),
      }),
    ),
  );
}
