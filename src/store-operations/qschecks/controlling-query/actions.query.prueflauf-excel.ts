// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for fetching the Excel output of one Prueflauf.
 * QschecksPrueflaufExcelEffects turns the start action into an Erfolgreich or Fehler action that
 * repeats prueflauf_id and optPayload. No action here carries the fetched result, so the store
 * learns that the call succeeded but not what it returned.
 */
export const GET_PRUEFLAUF_EXCEL = '[QschecksModul] GetPrueflaufExcel laden';
export const GET_PRUEFLAUF_EXCEL_AUSFUEHREN = '[QschecksModul] GetPrueflaufExcel ausführen';
export const GET_PRUEFLAUF_EXCEL_ERFOLGREICH = '[QschecksModul] GetPrueflaufExcel laden erfolgreich';
export const GET_PRUEFLAUF_EXCEL_FEHLER = '[QschecksModul] GetPrueflaufExcel Ladefehler';
export const GET_PRUEFLAUF_EXCEL_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPrueflaufExcel nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufExcelAction {
  readonly type = GET_PRUEFLAUF_EXCEL;

  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufExcelAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_EXCEL_AUSFUEHREN;

  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the Erfolgreich action of the controlling query it has no payload, which makes
 * prueflauf_id the first argument here.
 */
export class GetPrueflaufExcelErfolgreichAction {
  readonly type = GET_PRUEFLAUF_EXCEL_ERFOLGREICH;

  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufExcelFehlerAction {
  readonly type = GET_PRUEFLAUF_EXCEL_FEHLER;

  /**
   * The error comes before the id, so the argument order differs from that of the Erfolgreich
   * action.
   */
  constructor(
    readonly payload: RequestError,
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of GetPrueflaufExcelActions, and it carries no prueflauf_id.
 */
export class GetPrueflaufExcelNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_EXCEL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufExcelActions =
  GetPrueflaufExcelAction | GetPrueflaufExcelErfolgreichAction | GetPrueflaufExcelFehlerAction;
