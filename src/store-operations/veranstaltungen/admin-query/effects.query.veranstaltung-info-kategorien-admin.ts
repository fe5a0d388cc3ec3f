// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN,
  type GetVeranstaltungInfoKategorienAdminAction,
  GetVeranstaltungInfoKategorienAdminErfolgreichAction,
  GetVeranstaltungInfoKategorienAdminFehlerAction,
} from './actions.query.veranstaltung-info-kategorien-admin';

/**
 * Loads the info categories of one event. Only the event id is needed, in contrast to the query
 * for a single category, which also takes a category id.
 */
@Injectable()
export class VeranstaltungenVeranstaltungInfoKategorienAdminEffects {
  readonly VeranstaltungInfoKategorienAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungInfoKategorienAdminAction) => ({
        request: (service) => service.getVeranstaltungInfoKategorienAdmin(veranstaltung_id),
        // For an action with id 7, the request runs for 7 and the success action again carries 7,
        // so a late answer still names its event after the user has moved on.
        success: (payload) =>
          new GetVeranstaltungInfoKategorienAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungInfoKategorienAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
