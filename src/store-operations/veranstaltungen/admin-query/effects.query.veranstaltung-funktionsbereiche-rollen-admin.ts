// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN,
  type GetVeranstaltungFunktionsbereicheRollenAdminAction,
  GetVeranstaltungFunktionsbereicheRollenAdminErfolgreichAction,
  GetVeranstaltungFunktionsbereicheRollenAdminFehlerAction,
} from './actions.query.veranstaltung-funktionsbereiche-rollen-admin';

/**
 * Loads Funktionsbereich roles of an event through the endpoint without the "Alle" suffix.
 * Constant, service method and outcome classes have to come from the same query, since mixing them
 * would report one result under the other's type.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereicheRollenAdminEffects {
  readonly VeranstaltungFunktionsbereicheRollenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungFunktionsbereicheRollenAdminAction) => ({
        request: (service) => service.getVeranstaltungFunktionsbereicheRollenAdmin(veranstaltung_id),
        // The payload is passed on as the service delivered it; no mapping or filtering happens in
        // this effect.
        success: (payload) =>
          new GetVeranstaltungFunktionsbereicheRollenAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Same trailing arguments as on success, with the error in front.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereicheRollenAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
