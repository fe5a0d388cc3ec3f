// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The constants belong to the Excel export for one area. The export for the whole event has nearly
 * the same names without FUNKTIONSBEREICH and needs one id fewer.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcel nicht ausgeführt (evtl. Offline)';

/**
 * For the whole-event export the second argument is optPayload; here it is funktionsbereich_id.
 * Moving a call from one class to the other therefore means checking the arguments, not just the
 * name.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries both ids like the load action, but is not offered to reducers through the union below.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * No payload field, so the action confirms the export without handing over its content. Code
 * shared with the Admin variant cannot read payload here.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_ERFOLGREICH;

  /**
   * The ids start at the first place, whereas the Admin variant puts the result before them.
   * Passing a result first would put it in veranstaltung_id, which the compiler rejects unless it
   * is a string.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here the error does come first and moves the ids back by one, so success and failure of this
 * query differ in argument order.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Says only that an export was not executed; event and area are not recorded, and optPayload is
 * null unless the caller sets it.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelActions =
  | GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelAction
  | GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelErfolgreichAction
  | GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenExcelFehlerAction;
