// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL,
  type GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelAction,
  GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelErfolgreichAction,
  GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelFehlerAction,
} from './actions.query.veranstaltung-funktionsbereich-aufgaben-benutzer-berechtigungen-excel';

/**
 * Requests the Excel variant of the task permission query for one Funktionsbereich of an event. It
 * differs from the other queries in how it ends: success is reported without the response, while
 * failure still carries the error.
 */
@Injectable()
export class VeranstaltungenVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelEffects {
  readonly VeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL,
      AdminQueryService,
      ({
        veranstaltung_id,
        funktionsbereich_id,
        optPayload,
      }: GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelAction) => ({
        request: (service) =>
          service.getVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel(
            veranstaltung_id,
            funktionsbereich_id,
          ),
        // The callback takes no parameter, so whatever the request delivers does not reach the
        // store through this action. A reducer learns that the call succeeded and for which ids,
        // but gets no data.
        success: () =>
          new GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelErfolgreichAction(
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
        // Here the error is the first argument, so the ids sit one position later than in the
        // success action.
        failure: (error) =>
          new GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelFehlerAction(
            error,
            veranstaltung_id,
            funktionsbereich_id,
            optPayload,
          ),
      }),
    ),
  );
}
