// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsReportRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for producing a PDF report from an
 * IncidentsReportRequest. The request object travels in the load action, goes to the service
 * through the effect, and comes back in the Erfolgreich or the Fehler action, so an outcome can be
 * traced to its input.
 */
export const GET_INCIDENTS_REPORT_PDF = '[IncidentsModul] GetIncidentsReportPdf laden';
export const GET_INCIDENTS_REPORT_PDF_AUSFUEHREN = '[IncidentsModul] GetIncidentsReportPdf ausführen';
export const GET_INCIDENTS_REPORT_PDF_ERFOLGREICH = '[IncidentsModul] GetIncidentsReportPdf laden erfolgreich';
export const GET_INCIDENTS_REPORT_PDF_FEHLER = '[IncidentsModul] GetIncidentsReportPdf Ladefehler';
export const GET_INCIDENTS_REPORT_PDF_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsReportPdf nicht ausgeführt (evtl. Offline)';

export class GetIncidentsReportPdfAction {
  readonly type = GET_INCIDENTS_REPORT_PDF;

  /**
   * The request object is stored by reference. readonly protects the field, not the contents, so
   * changing the object after dispatch would also change what the actions show.
   */
  constructor(
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsReportPdfAusfuehrenAction {
  readonly type = GET_INCIDENTS_REPORT_PDF_AUSFUEHREN;

  constructor(
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the request that was answered, not the PDF, since the effect drops the response.
 */
export class GetIncidentsReportPdfErfolgreichAction {
  readonly type = GET_INCIDENTS_REPORT_PDF_ERFOLGREICH;

  constructor(
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsReportPdfFehlerAction {
  readonly type = GET_INCIDENTS_REPORT_PDF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the other classes it has no incidentsReportRequest, so it can be related to a request
 * only through optPayload.
 */
export class GetIncidentsReportPdfNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_REPORT_PDF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsReportPdfActions =
  GetIncidentsReportPdfAction | GetIncidentsReportPdfErfolgreichAction | GetIncidentsReportPdfFehlerAction;
