// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN,
  type GetVeranstaltungFunktionsbereicheChecklistenAction,
  GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction,
  GetVeranstaltungFunktionsbereicheChecklistenFehlerAction,
} from './actions.query.veranstaltung-funktionsbereiche-checklisten';

/**
 * Loads the Checklisten across the Funktionsbereiche of one Veranstaltung, using the Veranstaltung
 * id as the sole request parameter, and dispatches the outcome.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereicheChecklistenEffects {
  readonly VeranstaltungFunktionsbereicheChecklisten$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungFunktionsbereicheChecklistenAction) => ({
        // No Funktionsbereich id is passed, so the request is not narrowed to a single one.
        request: (service) => service.getVeranstaltungFunktionsbereicheChecklisten(veranstaltung_id),
        // The Veranstaltung id goes along with the result, so a reducer need not derive it from
        // the payload.
        success: (payload) =>
          new GetVeranstaltungFunktionsbereicheChecklistenErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Same argument order as on success, with the error in the payload position.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereicheChecklistenFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
