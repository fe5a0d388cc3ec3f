// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_AKTIONEN_ADMIN,
  type GetVeranstaltungAktionenAdminAction,
  GetVeranstaltungAktionenAdminErfolgreichAction,
  GetVeranstaltungAktionenAdminFehlerAction,
} from './actions.query.veranstaltung-aktionen-admin';

/**
 * Loads the Aktionen of one Veranstaltung and reports them, or the error, under the same
 * veranstaltung_id. Unlike the query for a single Aktion, it needs no aktionId.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAktionenAdminEffects {
  /**
   * The field initializer calls createEffect while Angular constructs the class, so the callback
   * passed to it runs within an injection context.
   */
  readonly VeranstaltungAktionenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_AKTIONEN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungAktionenAdminAction) => ({
        request: (service) => service.getVeranstaltungAktionenAdmin(veranstaltung_id),
        success: (payload) => new GetVeranstaltungAktionenAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungAktionenAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
