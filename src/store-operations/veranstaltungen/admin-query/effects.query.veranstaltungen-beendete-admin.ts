// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_BEENDETE_ADMIN,
  type GetVeranstaltungenBeendeteAdminAction,
  GetVeranstaltungenBeendeteAdminErfolgreichAction,
  GetVeranstaltungenBeendeteAdminFehlerAction,
} from './actions.query.veranstaltungen-beendete-admin';

/**
 * Loads the events of the "Beendete" query. It has its own action types, so its list can be loaded
 * and replaced independently of the other event lists.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenBeendeteAdminEffects {
  readonly VeranstaltungenBeendeteAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_BEENDETE_ADMIN,
      AdminQueryService,
      ({ optPayload }: GetVeranstaltungenBeendeteAdminAction) => ({
        request: (service) => service.getVeranstaltungenBeendeteAdmin(),
        success: (payload) => new GetVeranstaltungenBeendeteAdminErfolgreichAction(payload, optPayload),
        // The error is reported under this query's own type, so a reducer can keep the error state
        // of this list separate.
        failure: (error) => new GetVeranstaltungenBeendeteAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
