// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_ROLLE_BENUTZER_ADMIN,
  type GetRolleBenutzerAdminAction,
  GetRolleBenutzerAdminErfolgreichAction,
  GetRolleBenutzerAdminFehlerAction,
} from './actions.query.rolle-benutzer-admin';

/**
 * Loads the Benutzer of one role for administration, keyed by rolle_id, and turns the answer or
 * the error into a store action.
 */
@Injectable()
export class VeranstaltungenRolleBenutzerAdminEffects {
  readonly RolleBenutzerAdmin$ = createEffect(() =>
    storeOperation(
      GET_ROLLE_BENUTZER_ADMIN,
      AdminQueryService,
      ({ rolle_id, optPayload }: GetRolleBenutzerAdminAction) => ({
        request: (service) => service.getRolleBenutzerAdmin(rolle_id),
        success: (payload) => new GetRolleBenutzerAdminErfolgreichAction(payload, rolle_id, optPayload),
        // The error takes the place that payload has on success, while rolle_id and optPayload
        // keep their positions.
        failure: (error) => new GetRolleBenutzerAdminFehlerAction(error, rolle_id, optPayload),
      }),
    ),
  );
}
