// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICHE,
  type GetVeranstaltungFunktionsbereicheAction,
  GetVeranstaltungFunktionsbereicheErfolgreichAction,
  GetVeranstaltungFunktionsbereicheFehlerAction,
} from './actions.query.veranstaltung-funktionsbereiche';

/**
 * Fetches the Funktionsbereiche of one Veranstaltung when the load action arrives and passes the
 * result or the error on as an action.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereicheEffects {
  readonly VeranstaltungFunktionsbereiche$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICHE,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungFunktionsbereicheAction) => ({
        // Only the id is sent; optPayload is kept back for the follow-up action.
        request: (service) => service.getVeranstaltungFunktionsbereiche(veranstaltung_id),
        // The id and optPayload come from the action that started this request, not from the
        // response.
        success: (payload) =>
          new GetVeranstaltungFunktionsbereicheErfolgreichAction(payload, veranstaltung_id, optPayload),
        failure: (error) => new GetVeranstaltungFunktionsbereicheFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
