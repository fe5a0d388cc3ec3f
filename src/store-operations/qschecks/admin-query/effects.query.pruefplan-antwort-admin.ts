// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_ANTWORT_ADMIN,
  type GetPruefplanAntwortAdminAction,
  GetPruefplanAntwortAdminErfolgreichAction,
  GetPruefplanAntwortAdminFehlerAction,
} from './actions.query.pruefplan-antwort-admin';

/**
 * Loads a single answer, which takes two ids: the plan and the answer within the request for it.
 * Both are read from the action once and shared by the three callbacks through their closure.
 */
@Injectable()
export class QschecksPruefplanAntwortAdminEffects {
  readonly PruefplanAntwortAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_ANTWORT_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, antwort_id, optPayload }: GetPruefplanAntwortAdminAction) => ({
        // Keep the order plan id, then answer id; the result actions below use the same order
        // after their first argument.
        request: (service) => service.getPruefplanAntwortAdmin(pruefplan_id, antwort_id),
        success: (payload) =>
          new GetPruefplanAntwortAdminErfolgreichAction(payload, pruefplan_id, antwort_id, optPayload),
        // The error takes the place the response has on success.
        failure: (error) => new GetPruefplanAntwortAdminFehlerAction(error, pruefplan_id, antwort_id, optPayload),
      }),
    ),
  );
}
