// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { VeranstaltungenQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA,
  type GetVeranstaltungFunktionsbereichChecklistePruefberichtDataAction,
  GetVeranstaltungFunktionsbereichChecklistePruefberichtDataErfolgreichAction,
  GetVeranstaltungFunktionsbereichChecklistePruefberichtDataFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-checkliste-pruefbericht-data';

/**
 * Answers the load action for a Checkliste's Pruefbericht data with a service call and turns the
 * outcome into a success or failure action. storeOperation receives the action type to react to,
 * the service class and a function that derives three callbacks from one action. createEffect runs
 * this setup while the class is being constructed and, by default, dispatches the actions that the
 * stream emits.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichChecklistePruefberichtDataEffects {
  readonly VeranstaltungFunktionsbereichChecklistePruefberichtData$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA,
      VeranstaltungenQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        checkliste_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichChecklistePruefberichtDataAction) => ({
        // The ids go in by position, from the Veranstaltung down to the Checkliste, so their order
        // must match the service method.
        request: (service) =>
          service.getVeranstaltungFunktionsbereichChecklistePruefberichtData(
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
          ),
        // The loaded data comes first and optPayload last; the ids in between tell a reducer which
        // Checkliste the data belongs to.
        success: (payload) =>
          new GetVeranstaltungFunktionsbereichChecklistePruefberichtDataErfolgreichAction(
            payload,
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
            optPayload,
          ),
        // The error takes the place that the data has on success; the remaining arguments are
        // identical.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichChecklistePruefberichtDataFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            checkliste_id,
            optPayload,
          ),
      }),
    ),
  );
}
