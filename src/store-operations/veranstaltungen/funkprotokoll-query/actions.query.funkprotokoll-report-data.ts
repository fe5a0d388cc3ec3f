// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for loading report data of a Veranstaltung, optionally narrowed by a
 * fall_id. Both values are part of the trigger and of the success and failure classes, so a result
 * can be matched to the exact request. Because optPayload follows the optional fall_id, its
 * position has to be respected in each call.
 */
export const GET_FUNKPROTOKOLL_REPORT_DATA = '[VeranstaltungenModul] GetFunkprotokollReportData laden';
export const GET_FUNKPROTOKOLL_REPORT_DATA_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollReportData ausführen';
export const GET_FUNKPROTOKOLL_REPORT_DATA_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollReportData laden erfolgreich';
export const GET_FUNKPROTOKOLL_REPORT_DATA_FEHLER = '[VeranstaltungenModul] GetFunkprotokollReportData Ladefehler';
export const GET_FUNKPROTOKOLL_REPORT_DATA_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollReportData nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollReportDataAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_DATA;

  /**
   * With 'v1' alone, fall_id is undefined and optPayload is null. To pass optPayload without a
   * Fall, fill the gap: 'v1', null, info. A string given as second argument always lands in
   * fall_id.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportDataAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_DATA_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportDataErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_DATA_ERFOLGREICH;

  /**
   * The data is unknown to the type system, so it must be narrowed or cast before use.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportDataFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_DATA_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops both request values, unlike the other four classes.
 */
export class GetFunkprotokollReportDataNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_DATA_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollReportDataActions =
  | GetFunkprotokollReportDataAction
  | GetFunkprotokollReportDataErfolgreichAction
  | GetFunkprotokollReportDataFehlerAction;
