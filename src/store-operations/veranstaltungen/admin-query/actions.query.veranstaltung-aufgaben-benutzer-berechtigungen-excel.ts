// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Each value has to stay unique among the actions of the store, because a handler that compares
 * type strings cannot tell two equal ones apart.
 */
export const GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL =
  '[VeranstaltungenModul] GetVeranstaltungAufgabenBenutzerBerechtigungenExcel laden';
export const GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungAufgabenBenutzerBerechtigungenExcel ausführen';
export const GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungAufgabenBenutzerBerechtigungenExcel laden erfolgreich';
export const GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungAufgabenBenutzerBerechtigungenExcel Ladefehler';
export const GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungAufgabenBenutzerBerechtigungenExcel nicht ausgeführt (evtl. Offline)';

/**
 * Starts the cycle as far as a reducer is concerned: the union below holds this action and its two
 * outcomes, success and failure.
 */
export class GetVeranstaltungAufgabenBenutzerBerechtigungenExcelAction {
  readonly type = GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer case for this type would not compile against that
 * union.
 */
export class GetVeranstaltungAufgabenBenutzerBerechtigungenExcelAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the success actions of the Admin queries, this one has no payload. A reducer learns that
 * the export for this event succeeded but gets no file content from the action, so nothing of the
 * result can be stored from here.
 */
export class GetVeranstaltungAufgabenBenutzerBerechtigungenExcelErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_ERFOLGREICH;

  /**
   * With no payload in front, the event id is the first argument here, while in the failure action
   * below it is the second.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The only action of this operation with a payload field, so code must narrow on type before it
 * reads payload.
 */
export class GetVeranstaltungAufgabenBenutzerBerechtigungenExcelFehlerAction {
  readonly type = GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungAufgabenBenutzerBerechtigungenExcelNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_AUFGABEN_BENUTZER_BERECHTIGUNGEN_EXCEL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungAufgabenBenutzerBerechtigungenExcelActions =
  | GetVeranstaltungAufgabenBenutzerBerechtigungenExcelAction
  | GetVeranstaltungAufgabenBenutzerBerechtigungenExcelErfolgreichAction
  | GetVeranstaltungAufgabenBenutzerBerechtigungenExcelFehlerAction;
