// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN,
  type GetVeranstaltungFunktionsbereicheAdminAction,
  GetVeranstaltungFunktionsbereicheAdminErfolgreichAction,
  GetVeranstaltungFunktionsbereicheAdminFehlerAction,
} from './actions.query.veranstaltung-funktionsbereiche-admin';

/**
 * Loads the Funktionsbereiche of one event. The action type passed to storeOperation selects the
 * trigger, and the type annotation on the callback parameter must name the action class belonging
 * to that constant.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereicheAdminEffects {
  readonly VeranstaltungFunktionsbereicheAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungFunktionsbereicheAdminAction) => ({
        // The id is read from the action at the time of the request, so the effect itself holds no
        // current event.
        request: (service) => service.getVeranstaltungFunktionsbereicheAdmin(veranstaltung_id),
        success: (payload) =>
          new GetVeranstaltungFunktionsbereicheAdminErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Repeats the id so that the error can be assigned to its event.
        failure: (error) => new GetVeranstaltungFunktionsbereicheAdminFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
