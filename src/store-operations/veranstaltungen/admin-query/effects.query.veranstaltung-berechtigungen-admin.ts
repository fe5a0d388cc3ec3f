// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN,
  type GetVeranstaltungBerechtigungenAdminAction,
  GetVeranstaltungBerechtigungenAdminErfolgreichAction,
  GetVeranstaltungBerechtigungenAdminFehlerAction,
} from './actions.query.veranstaltung-berechtigungen-admin';

/**
 * Loads the permissions of one event when the matching action arrives. The callback only describes
 * the work: which call to make and which action stands for either outcome.
 */
@Injectable()
export class VeranstaltungenVeranstaltungBerechtigungenAdminEffects {
  readonly VeranstaltungBerechtigungenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungBerechtigungenAdminAction) => ({
        // The service gets the id alone; optPayload stays on the client side and travels on to the
        // outcome actions.
        request: (service) => service.getVeranstaltungBerechtigungenAdmin(veranstaltung_id),
        success: (payload) =>
          new GetVeranstaltungBerechtigungenAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Keeps id and optPayload next to the error, so the caller can match a failure to its
        // request.
        failure: (error) => new GetVeranstaltungBerechtigungenAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
