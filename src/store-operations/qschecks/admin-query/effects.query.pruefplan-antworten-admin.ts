// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_ANTWORTEN_ADMIN,
  type GetPruefplanAntwortenAdminAction,
  GetPruefplanAntwortenAdminErfolgreichAction,
  GetPruefplanAntwortenAdminFehlerAction,
} from './actions.query.pruefplan-antworten-admin';

/**
 * Works per plan, without an antwort_id, unlike the effect for a single answer. The names differ
 * only by the plural ending, so check the constant, action types and service method together when
 * editing.
 */
@Injectable()
export class QschecksPruefplanAntwortenAdminEffects {
  readonly PruefplanAntwortenAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_ANTWORTEN_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, optPayload }: GetPruefplanAntwortenAdminAction) => ({
        // The service gets the plan id from the action that triggered this run.
        request: (service) => service.getPruefplanAntwortenAdmin(pruefplan_id),
        success: (payload) => new GetPruefplanAntwortenAdminErfolgreichAction(payload, pruefplan_id, optPayload),
        // A failure is reported as an action too, with the plan id needed to repeat the load.
        failure: (error) => new GetPruefplanAntwortenAdminFehlerAction(error, pruefplan_id, optPayload),
      }),
    ),
  );
}
