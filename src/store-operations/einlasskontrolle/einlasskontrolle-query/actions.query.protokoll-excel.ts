// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The value the effect listens for; the success and failure strings are what it answers with, so a
 * reducer can follow one export from start to end.
 */
export const GET_PROTOKOLL_EXCEL = '[EinlasskontrolleModul] GetProtokollExcel laden';
export const GET_PROTOKOLL_EXCEL_AUSFUEHREN = '[EinlasskontrolleModul] GetProtokollExcel ausführen';
export const GET_PROTOKOLL_EXCEL_ERFOLGREICH = '[EinlasskontrolleModul] GetProtokollExcel laden erfolgreich';
export const GET_PROTOKOLL_EXCEL_FEHLER = '[EinlasskontrolleModul] GetProtokollExcel Ladefehler';
export const GET_PROTOKOLL_EXCEL_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetProtokollExcel nicht ausgeführt (evtl. Offline)';

export class GetProtokollExcelAction {
  readonly type = GET_PROTOKOLL_EXCEL;

  /**
   * The default applies to a missing or undefined flag, not to null. With no arguments the flag is
   * false and optPayload null; (undefined, 'x') gives false and 'x'; (null) keeps null.
   */
  constructor(
    readonly alte_daten_entfernen: boolean | null = false,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetProtokollExcelAusfuehrenAction {
  readonly type = GET_PROTOKOLL_EXCEL_AUSFUEHREN;

  constructor(
    readonly alte_daten_entfernen: boolean | null = false,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no payload, unlike the other success actions here: the response is not put in the store, and
 * a reducer learns just that the call succeeded and with which flag.
 */
export class GetProtokollExcelErfolgreichAction {
  readonly type = GET_PROTOKOLL_EXCEL_ERFOLGREICH;

  constructor(
    readonly alte_daten_entfernen: boolean | null = false,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetProtokollExcelFehlerAction {
  readonly type = GET_PROTOKOLL_EXCEL_FEHLER;

  /**
   * payload comes first and is required, so the flag moves to second place compared with the
   * success action.
   */
  constructor(
    readonly payload: RequestError,
    readonly alte_daten_entfernen: boolean | null = false,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetProtokollExcelNichtAusgefuehrtAction {
  readonly type = GET_PROTOKOLL_EXCEL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetProtokollExcelActions =
  GetProtokollExcelAction | GetProtokollExcelErfolgreichAction | GetProtokollExcelFehlerAction;
