// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA,
  type GetVeranstaltungFunktionsbereichPruefberichtDataAction,
  GetVeranstaltungFunktionsbereichPruefberichtDataErfolgreichAction,
  GetVeranstaltungFunktionsbereichPruefberichtDataFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-pruefbericht-data';

/**
 * Loads the Pruefbericht data of one Funktionsbereich and puts the result into a success action.
 * The load action is identified by its type constant, its fields feed the service call, and the
 * same fields are copied into the follow-up action. No Checkliste id is involved at this level, so
 * two ids identify the request.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichPruefberichtDataEffects {
  readonly VeranstaltungFunktionsbereichPruefberichtData$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA,
      VeranstaltungenQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichPruefberichtDataAction) => ({
        request: (service) =>
          service.getVeranstaltungFunktionsbereichPruefberichtData(veranstaltung_id, funktionsbereich_id),
        // The result is passed on as the first argument, so reducers get the data itself along
        // with the two ids it belongs to.
        success: (payload) =>
          new GetVeranstaltungFunktionsbereichPruefberichtDataErfolgreichAction(
            payload,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
        // optPayload is returned on failure too, so a caller can recognise its own request in
        // either outcome.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichPruefberichtDataFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
      }),
    ),
  );
}
