// Generated from api/qschecks.yaml by "npm run generate".

import type { VeranstaltungUebersichtRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Built on the same request type as the event overview, with Excel in the type texts as the
 * difference. The constants are literals, which is what makes a switch over the union below narrow
 * correctly.
 */
export const GET_VERANSTALTUNG_EXCEL = '[QschecksModul] GetVeranstaltungExcel laden';
export const GET_VERANSTALTUNG_EXCEL_AUSFUEHREN = '[QschecksModul] GetVeranstaltungExcel ausführen';
export const GET_VERANSTALTUNG_EXCEL_ERFOLGREICH = '[QschecksModul] GetVeranstaltungExcel laden erfolgreich';
export const GET_VERANSTALTUNG_EXCEL_FEHLER = '[QschecksModul] GetVeranstaltungExcel Ladefehler';
export const GET_VERANSTALTUNG_EXCEL_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetVeranstaltungExcel nicht ausgeführt (evtl. Offline)';

/**
 * Takes the complete request, so the export can be given the same criteria as the overview.
 */
export class GetVeranstaltungExcelAction {
  readonly type = GET_VERANSTALTUNG_EXCEL;

  constructor(
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stands for the ausführen stage and repeats the request, so it can be handled without looking up
 * the earlier action.
 */
export class GetVeranstaltungExcelAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_EXCEL_AUSFUEHREN;

  constructor(
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The first argument is the request, not a response: this action has no payload. Code copied from
 * the overview's success action would pass one argument too many.
 */
export class GetVeranstaltungExcelErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_EXCEL_ERFOLGREICH;

  constructor(
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Puts the error before the request, so its argument order differs from the success action here.
 */
export class GetVeranstaltungExcelFehlerAction {
  readonly type = GET_VERANSTALTUNG_EXCEL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither request nor error is included; correlation has to go through optPayload.
 */
export class GetVeranstaltungExcelNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_EXCEL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungExcelActions =
  GetVeranstaltungExcelAction | GetVeranstaltungExcelErfolgreichAction | GetVeranstaltungExcelFehlerAction;
