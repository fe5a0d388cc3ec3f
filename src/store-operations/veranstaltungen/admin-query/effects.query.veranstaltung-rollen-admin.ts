// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_ROLLEN_ADMIN,
  type GetVeranstaltungRollenAdminAction,
  GetVeranstaltungRollenAdminErfolgreichAction,
  GetVeranstaltungRollenAdminFehlerAction,
} from './actions.query.veranstaltung-rollen-admin';

/**
 * Loads the roles of one event and reports the outcome as an action. The class has no constructor
 * dependencies; the service is named as a token and handed to the request callback.
 */
@Injectable()
export class VeranstaltungenVeranstaltungRollenAdminEffects {
  readonly VeranstaltungRollenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_ROLLEN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungRollenAdminAction) => ({
        request: (service) => service.getVeranstaltungRollenAdmin(veranstaltung_id),
        success: (payload) => new GetVeranstaltungRollenAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Failure becomes an ordinary action with the error as its first argument, so reducers
        // handle it like any other event.
        failure: (error) => new GetVeranstaltungRollenAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
