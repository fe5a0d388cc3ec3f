// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_PRUEFBERICHT_DATA,
  type GetVeranstaltungPruefberichtDataAction,
  GetVeranstaltungPruefberichtDataErfolgreichAction,
  GetVeranstaltungPruefberichtDataFehlerAction,
} from './actions.query.veranstaltung-pruefbericht-data';

/**
 * Loads the Pruefbericht data for a whole Veranstaltung, with neither a Funktionsbereich nor a
 * Checkliste id, and dispatches the result or the error.
 */
@Injectable()
export class VeranstaltungenVeranstaltungPruefberichtDataEffects {
  readonly VeranstaltungPruefberichtData$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_PRUEFBERICHT_DATA,
      VeranstaltungenQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungPruefberichtDataAction) => ({
        request: (service) => service.getVeranstaltungPruefberichtData(veranstaltung_id),
        // The data travels in the action, so a reducer can store it under the Veranstaltung id.
        success: (payload) =>
          new GetVeranstaltungPruefberichtDataErfolgreichAction(payload, veranstaltung_id, optPayload),
        // Without the id, a failure could not be assigned to its Veranstaltung when several are
        // being loaded.
        failure: (error) => new GetVeranstaltungPruefberichtDataFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
