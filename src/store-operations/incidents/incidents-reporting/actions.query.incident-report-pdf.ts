// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for the PDF report of one incident, optionally in a
 * given reportVersion. The effect copies incident_id and reportVersion from the load action to the
 * Erfolgreich or the Fehler action, so results for different versions stay distinguishable.
 */
export const GET_INCIDENT_REPORT_PDF = '[IncidentsModul] GetIncidentReportPdf laden';
export const GET_INCIDENT_REPORT_PDF_AUSFUEHREN = '[IncidentsModul] GetIncidentReportPdf ausführen';
export const GET_INCIDENT_REPORT_PDF_ERFOLGREICH = '[IncidentsModul] GetIncidentReportPdf laden erfolgreich';
export const GET_INCIDENT_REPORT_PDF_FEHLER = '[IncidentsModul] GetIncidentReportPdf Ladefehler';
export const GET_INCIDENT_REPORT_PDF_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentReportPdf nicht ausgeführt (evtl. Offline)';

export class GetIncidentReportPdfAction {
  readonly type = GET_INCIDENT_REPORT_PDF;

  /**
   * reportVersion sits before optPayload, so a caller without a version must still fill the slot,
   * as in ('7', undefined, context). With ('7', context) the context would be taken as the
   * version.
   */
  constructor(
    readonly incident_id: string,
    readonly reportVersion?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentReportPdfAusfuehrenAction {
  readonly type = GET_INCIDENT_REPORT_PDF_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly reportVersion?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentReportPdfErfolgreichAction {
  readonly type = GET_INCIDENT_REPORT_PDF_ERFOLGREICH;

  /**
   * An omitted reportVersion stays undefined, while an omitted optPayload becomes null.
   */
  constructor(
    readonly incident_id: string,
    readonly reportVersion?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentReportPdfFehlerAction {
  readonly type = GET_INCIDENT_REPORT_PDF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly reportVersion?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries neither incident_id nor reportVersion, only optPayload.
 */
export class GetIncidentReportPdfNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_REPORT_PDF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentReportPdfActions =
  GetIncidentReportPdfAction | GetIncidentReportPdfErfolgreichAction | GetIncidentReportPdfFehlerAction;
