// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_DOKUMENTE_ADMIN,
  type GetVeranstaltungDokumenteAdminAction,
  GetVeranstaltungDokumenteAdminErfolgreichAction,
  GetVeranstaltungDokumenteAdminFehlerAction,
} from './actions.query.veranstaltung-dokumente-admin';

/**
 * Loads the documents of a whole event, so veranstaltung_id is the sole key. The query for a
 * single document has its own action type and effect.
 */
@Injectable()
export class VeranstaltungenVeranstaltungDokumenteAdminEffects {
  /**
   * No dispatch option is given, so NgRx uses its default and sends the emitted actions back to
   * the store, where reducers can pick up the result.
   */
  readonly VeranstaltungDokumenteAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_DOKUMENTE_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungDokumenteAdminAction) => ({
        request: (service) => service.getVeranstaltungDokumenteAdmin(veranstaltung_id),
        success: (payload) =>
          new GetVeranstaltungDokumenteAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungDokumenteAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
