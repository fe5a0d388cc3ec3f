// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for fetching the PDF report of a Veranstaltung, with an optional
 * reportVersion and an optional fall_id. The success class repeats these request values but holds
 * no document, so the store records that the request succeeded and not what it returned. The
 * failure class adds the error in front of the same values.
 */
export const GET_FUNKPROTOKOLL_REPORT_PDF = '[VeranstaltungenModul] GetFunkprotokollReportPdf laden';
export const GET_FUNKPROTOKOLL_REPORT_PDF_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollReportPdf ausführen';
export const GET_FUNKPROTOKOLL_REPORT_PDF_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollReportPdf laden erfolgreich';
export const GET_FUNKPROTOKOLL_REPORT_PDF_FEHLER = '[VeranstaltungenModul] GetFunkprotokollReportPdf Ladefehler';
export const GET_FUNKPROTOKOLL_REPORT_PDF_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollReportPdf nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollReportPdfAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_PDF;

  /**
   * Both optional values accept any string, so the compiler does not notice a swap. For a Fall
   * without a version, pass 'v1', null, 'f1'; passing 'v1', 'f1' would store 'f1' as reportVersion
   * and leave fall_id undefined.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly reportVersion?: string | null,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportPdfAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_PDF_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly reportVersion?: string | null,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportPdfErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_PDF_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly reportVersion?: string | null,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportPdfFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_PDF_FEHLER;

  /**
   * The leading error shifts everything by one: error, 'v1', null, 'f1' puts 'f1' into fall_id.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly reportVersion?: string | null,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its only link to the request is optPayload, as none of the three request values is kept.
 */
export class GetFunkprotokollReportPdfNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_PDF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollReportPdfActions =
  GetFunkprotokollReportPdfAction | GetFunkprotokollReportPdfErfolgreichAction | GetFunkprotokollReportPdfFehlerAction;
