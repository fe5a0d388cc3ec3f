// Generated from api/qschecks.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { ControllingQueryService } from 'clients/qschecks';
import { storeOperation } from 'vrek/store';
import {
  GET_PRUEFPLAN_SAISON_FILTER,
  type GetPruefplanSaisonFilterAction,
  GetPruefplanSaisonFilterErfolgreichAction,
  GetPruefplanSaisonFilterFehlerAction,
} from './actions.query.pruefplan-saison-filter';

/**
 * Loads the season filter for the pruefplan_id in the start action and passes the answer or the
 * error on as an action. Both outcomes name the Pruefplan, so results for different plans stay
 * distinguishable even if they arrive out of order.
 */
@Injectable()
export class QschecksPruefplanSaisonFilterEffects {
  readonly PruefplanSaisonFilter$ = createEffect(() =>
    storeOperation(
      GET_PRUEFPLAN_SAISON_FILTER,
      ControllingQueryService,
      ({ pruefplan_id, optPayload }: GetPruefplanSaisonFilterAction) => ({
        request: (service) => service.getPruefplanSaisonFilter(pruefplan_id),
        success: (payload) => new GetPruefplanSaisonFilterErfolgreichAction(payload, pruefplan_id, optPayload),
        // The error stands where the answer stands on success, so both result actions expose it as
        // payload.
        failure: (error) => new GetPruefplanSaisonFilterFehlerAction(error, pruefplan_id, optPayload),
      }),
    ),
  );
}
