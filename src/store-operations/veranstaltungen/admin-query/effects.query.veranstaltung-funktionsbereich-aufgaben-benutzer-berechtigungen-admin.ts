// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN,
  type GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminAction,
  GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminErfolgreichAction,
  GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-aufgaben-benutzer-berechtigungen-admin';

/**
 * Queries the task permissions of users for one Funktionsbereich within one event. The triggering
 * action supplies both ids and optPayload; the service call uses the ids, and the success or
 * failure action gets all three back. Nothing is stored in the class between request and outcome.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminEffects {
  readonly VeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN,
      AdminQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminAction) => ({
        // Event id first, Funktionsbereich id second. The order has to match the service method,
        // because the arguments are passed by position.
        request: (service) =>
          service.getVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin(
            veranstaltung_id,
            funktionsbereich_id,
          ),
        success: (payload) =>
          new GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminErfolgreichAction(
            payload,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
        // The error takes the place that the result has in the success action; the remaining
        // arguments are the same, so both outcomes can be assigned to the same pair of ids.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
      }),
    ),
  );
}
