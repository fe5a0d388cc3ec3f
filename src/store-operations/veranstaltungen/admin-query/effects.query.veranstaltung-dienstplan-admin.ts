// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DIENSTPLAN_ADMIN,
  type GetVeranstaltungDienstplanAdminAction,
  GetVeranstaltungDienstplanAdminErfolgreichAction,
  GetVeranstaltungDienstplanAdminFehlerAction,
} from './actions.query.veranstaltung-dienstplan-admin';

/**
 * Fetches the Dienstplan of one event on request of an action and reports back through a second
 * action. No state is kept here; what the outcome needs is taken from the triggering action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDienstplanAdminEffects {
  readonly VeranstaltungDienstplanAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DIENSTPLAN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDienstplanAdminAction) => ({
        request: (service) => service.getVeranstaltungDienstplanAdmin(veranstaltung_id),
        // Arguments are positional: result first, then the id, then optPayload. The failure action
        // below follows the same order with the error in front.
        success: (payload) =>
          new GetVeranstaltungDienstplanAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungDienstplanAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
