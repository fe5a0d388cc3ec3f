// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN,
  type GetPruefplanPruefaufgabenAdminAction,
  GetPruefplanPruefaufgabenAdminErfolgreichAction,
  GetPruefplanPruefaufgabenAdminFehlerAction,
} from './actions.query.pruefplan-pruefaufgaben-admin';

/**
 * Loads by plan and checklist and has no aufgabe_id, which sets it apart from the effect for a
 * single task. The result covers that one checklist request, so both ids are needed to place it.
 */
@Injectable()
export class QschecksPruefplanPruefaufgabenAdminEffects {
  readonly PruefplanPruefaufgabenAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, checkliste_id, optPayload }: GetPruefplanPruefaufgabenAdminAction) => ({
        // optPayload stays out of the request; it is only handed on to the result actions.
        request: (service) => service.getPruefplanPruefaufgabenAdmin(pruefplan_id, checkliste_id),
        success: (payload) =>
          new GetPruefplanPruefaufgabenAdminErfolgreichAction(payload, pruefplan_id, checkliste_id, optPayload),
        // Both ids accompany the error, so a failure for one checklist need not be taken for a
        // failure of the whole plan.
        failure: (error) =>
          new GetPruefplanPruefaufgabenAdminFehlerAction(error, pruefplan_id, checkliste_id, optPayload),
      }),
    ),
  );
}
