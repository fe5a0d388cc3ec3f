// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_AKTION_ADMIN,
  type GetVeranstaltungAktionAdminAction,
  GetVeranstaltungAktionAdminErfolgreichAction,
  GetVeranstaltungAktionAdminFehlerAction,
} from './actions.query.veranstaltung-aktion-admin';

/**
 * Loads a single Aktion of a Veranstaltung, addressed by veranstaltung_id together with aktionId.
 * Both ids are returned in the success and failure actions, since one of them alone would not
 * reproduce the request.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAktionAdminEffects {
  readonly VeranstaltungAktionAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_AKTION_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, aktionId, optPayload }: GetVeranstaltungAktionAdminAction) => ({
        // The service expects the Veranstaltung first and the Aktion second, the same order the
        // result actions use after their first argument.
        request: (service) => service.getVeranstaltungAktionAdmin(veranstaltung_id, aktionId),
        success: (payload) =>
          new GetVeranstaltungAktionAdminErfolgreichAction(payload, veranstaltung_id, aktionId, optPayload),
        failure: (error) => new GetVeranstaltungAktionAdminFehlerAction(error, veranstaltung_id, aktionId, optPayload),
      }),
    ),
  );
}
