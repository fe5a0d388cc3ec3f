// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { AdminQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL,
  type GetVeranstaltungAufgabenBenutzerBerechtigungenExcelAction,
  GetVeranstaltungAufgabenBenutzerBerechtigungenExcelErfolgreichAction,
  GetVeranstaltungAufgabenBenutzerBerechtigungenExcelFehlerAction,
} from './actions.query.veranstaltung-aufgaben-benutzer-berechtigungen-excel';

/**
 * Requests the Excel export of the Benutzer permissions for the Aufgaben of one Veranstaltung.
 * Unlike the other effects of this kind, it does not place the service result in the store: the
 * success action states just that the request for this veranstaltung_id succeeded.
 */
@Injectable()
export class VeranstaltungenVeranstaltungAufgabenBenutzerBerechtigungenExcelEffects {
  readonly VeranstaltungAufgabenBenutzerBerechtigungenExcel$ = createEffect(() =>
    storeOperation(
      GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL,
      AdminQueryService,
      ({ veranstaltung_id, optPayload }: GetVeranstaltungAufgabenBenutzerBerechtigungenExcelAction) => ({
        request: (service) => service.getVeranstaltungAufgabenBenutzerBerechtigungenExcel(veranstaltung_id),
        // The callback ignores the result it could receive, so veranstaltung_id is the first
        // constructor argument here and not the second.
        success: () =>
          new GetVeranstaltungAufgabenBenutzerBerechtigungenExcelErfolgreichAction(veranstaltung_id, optPayload),
        // A failure does keep its value: the error is passed on ahead of the id.
        failure: (error) =>
          new GetVeranstaltungAufgabenBenutzerBerechtigungenExcelFehlerAction(error, veranstaltung_id, optPayload),
      }),
    ),
  );
}
