// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN,
  type GetVeranstaltungFunktionsbereicheChecklistenAdminAction,
  GetVeranstaltungFunktionsbereicheChecklistenAdminErfolgreichAction,
  GetVeranstaltungFunktionsbereicheChecklistenAdminFehlerAction,
} from './actions.query.veranstaltung-funktionsbereiche-checklisten-admin';

/**
 * Loads the checklists of an event's Funktionsbereiche in one call. The request is made for the
 * event as a whole, which is why no Funktionsbereich id appears in the action or in the outcomes.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereicheChecklistenAdminEffects {
  readonly VeranstaltungFunktionsbereicheChecklistenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungFunktionsbereicheChecklistenAdminAction) => ({
        // The arrow function delays the call: building this object sends nothing until request is
        // invoked with a service instance.
        request: (service) => service.getVeranstaltungFunktionsbereicheChecklistenAdmin(veranstaltung_id),
        success: (payload) =>
          new GetVeranstaltungFunktionsbereicheChecklistenAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        // optPayload comes back on failure as well, so a caller's context is not lost when the
        // request goes wrong.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereicheChecklistenAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
