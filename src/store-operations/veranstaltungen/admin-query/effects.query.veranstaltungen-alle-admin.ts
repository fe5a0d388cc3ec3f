// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNGEN_ALLE_ADMIN,
  type GetVeranstaltungenAlleAdminAction,
  GetVeranstaltungenAlleAdminErfolgreichAction,
  GetVeranstaltungenAlleAdminFehlerAction,
} from './actions.query.veranstaltungen-alle-admin';

/**
 * Loads the events of the "Alle" query for the admin area. The action carries no id, so optPayload
 * is the only value that links an outcome to its trigger.
 */
@Injectable()
export class VeranstaltungenVeranstaltungenAlleAdminEffects {
  readonly VeranstaltungenAlleAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNGEN_ALLE_ADMIN,
      AdminQueryService,
      ({ optPayload }: GetVeranstaltungenAlleAdminAction) => ({
        // The call takes no arguments, so two triggering actions ask the service for the same
        // thing even if their optPayload differs.
        request: (service) => service.getVeranstaltungenAlleAdmin(),
        success: (payload) => new GetVeranstaltungenAlleAdminErfolgreichAction(payload, optPayload),
        failure: (error) => new GetVeranstaltungenAlleAdminFehlerAction(error, optPayload),
      }),
    ),
  );
}
