// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN,
  type GetPruefplanPruefchecklisteAdminAction,
  GetPruefplanPruefchecklisteAdminErfolgreichAction,
  GetPruefplanPruefchecklisteAdminFehlerAction,
} from './actions.query.pruefplan-pruefcheckliste-admin';

/**
 * Loads one checklist of a plan. The identifiers here differ from those of the plural operation by
 * a single trailing N or n, so a wrong import is easy to miss when copying between the two.
 */
@Injectable()
export class QschecksPruefplanPruefchecklisteAdminEffects {
  readonly PruefplanPruefchecklisteAdmin$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN,
      AdminQueryService,
      ({ pruefplan_id, checkliste_id, optPayload }: GetPruefplanPruefchecklisteAdminAction) => ({
        // Takes the same two ids as the request for a checklist's tasks, but calls a different
        // service method.
        request: (service) => service.getPruefplanPruefchecklisteAdmin(pruefplan_id, checkliste_id),
        success: (payload) =>
          new GetPruefplanPruefchecklisteAdminErfolgreichAction(payload, pruefplan_id, checkliste_id, optPayload),
        // Mirrors the success callback argument by argument, with the error in first place.
        failure: (error) =>
          new GetPruefplanPruefchecklisteAdminFehlerAction(error, pruefplan_id, checkliste_id, optPayload),
      }),
    ),
  );
}
