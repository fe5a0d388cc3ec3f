// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsReportRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for producing an XML report from an
 * IncidentsReportRequest. The effect reads the request from the load action and repeats it in the
 * Erfolgreich or the Fehler action, which lets a reducer link start and end of one report.
 */
export const GET_INCIDENTS_REPORT_XML = '[IncidentsModul] GetIncidentsReportXml laden';
export const GET_INCIDENTS_REPORT_XML_AUSFUEHREN = '[IncidentsModul] GetIncidentsReportXml ausführen';
export const GET_INCIDENTS_REPORT_XML_ERFOLGREICH = '[IncidentsModul] GetIncidentsReportXml laden erfolgreich';
export const GET_INCIDENTS_REPORT_XML_FEHLER = '[IncidentsModul] GetIncidentsReportXml Ladefehler';
export const GET_INCIDENTS_REPORT_XML_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsReportXml nicht ausgeführt (evtl. Offline)';

export class GetIncidentsReportXmlAction {
  readonly type = GET_INCIDENTS_REPORT_XML;

  constructor(
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the load action but a different type, so the effect that listens for the
 * load type does not react to it.
 */
export class GetIncidentsReportXmlAusfuehrenAction {
  readonly type = GET_INCIDENTS_REPORT_XML_AUSFUEHREN;

  constructor(
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Says which request succeeded; the XML is not part of the action.
 */
export class GetIncidentsReportXmlErfolgreichAction {
  readonly type = GET_INCIDENTS_REPORT_XML_ERFOLGREICH;

  constructor(
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsReportXmlFehlerAction {
  readonly type = GET_INCIDENTS_REPORT_XML_FEHLER;

  /**
   * The RequestError precedes the request here, so the argument positions differ from those of the
   * other classes.
   */
  constructor(
    readonly payload: RequestError,
    readonly incidentsReportRequest: IncidentsReportRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsReportXmlNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_REPORT_XML_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsReportXmlActions =
  GetIncidentsReportXmlAction | GetIncidentsReportXmlErfolgreichAction | GetIncidentsReportXmlFehlerAction;
