// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for fetching the Excel output of one Veranstaltung, keyed by
 * veranstaltung_id. The id travels from the trigger into the success or failure action, so
 * parallel requests can be told apart. Success carries no content, which means that a reducer
 * learns that the request finished but never sees the file.
 */
export const GET_FUNKPROTOKOLL_EXCEL = '[VeranstaltungenModul] GetFunkprotokollExcel laden';
export const GET_FUNKPROTOKOLL_EXCEL_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollExcel ausführen';
export const GET_FUNKPROTOKOLL_EXCEL_ERFOLGREICH = '[VeranstaltungenModul] GetFunkprotokollExcel laden erfolgreich';
export const GET_FUNKPROTOKOLL_EXCEL_FEHLER = '[VeranstaltungenModul] GetFunkprotokollExcel Ladefehler';
export const GET_FUNKPROTOKOLL_EXCEL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollExcel nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollExcelAction {
  readonly type = GET_FUNKPROTOKOLL_EXCEL;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollExcelAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_EXCEL_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollExcelErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_EXCEL_ERFOLGREICH;

  /**
   * There is no payload parameter, so the id comes first; the effect drops the service result to
   * match.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollExcelFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_EXCEL_FEHLER;

  /**
   * The error comes before the id, so the arguments sit one place further right than in the
   * success class.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollExcelNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_EXCEL_NICHT_AUSGEFUEHRT;

  /**
   * Without veranstaltung_id, a receiver can link this to a request only through what optPayload
   * holds.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollExcelActions =
  GetFunkprotokollExcelAction | GetFunkprotokollExcelErfolgreichAction | GetFunkprotokollExcelFehlerAction;
