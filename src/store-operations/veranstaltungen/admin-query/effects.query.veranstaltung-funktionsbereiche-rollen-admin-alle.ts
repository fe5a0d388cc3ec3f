// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE,
  type GetVeranstaltungFunktionsbereicheRollenAdminAlleAction,
  GetVeranstaltungFunktionsbereicheRollenAdminAlleErfolgreichAction,
  GetVeranstaltungFunktionsbereicheRollenAdminAlleFehlerAction,
} from './actions.query.veranstaltung-funktionsbereiche-rollen-admin-alle';

/**
 * Loads Funktionsbereich roles of an event through the "Alle" endpoint. The neighbouring query
 * without that suffix has its own action type, service method and outcome actions, so the two
 * results stay apart in the store.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereicheRollenAdminAlleEffects {
  readonly VeranstaltungFunktionsbereicheRollenAdminAlle$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungFunktionsbereicheRollenAdminAlleAction) => ({
        // This method name is what separates the query from its sibling; the id passed is the same
        // kind of value.
        request: (service) => service.getVeranstaltungFunktionsbereicheRollenAdminAlle(veranstaltung_id),
        // A reducer must listen for this class's own type; the sibling's success action does not
        // announce this result.
        success: (payload) =>
          new GetVeranstaltungFunktionsbereicheRollenAdminAlleErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) =>
          new GetVeranstaltungFunktionsbereicheRollenAdminAlleFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
