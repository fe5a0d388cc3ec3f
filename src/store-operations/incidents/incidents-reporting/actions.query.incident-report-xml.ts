// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for the XML report of one incident. The load action
 * names the incident_id, and the effect repeats it in the Erfolgreich or the Fehler action, so
 * parallel loads can be told apart.
 */
export const GET_INCIDENT_REPORT_XML = '[IncidentsModul] GetIncidentReportXml laden';
export const GET_INCIDENT_REPORT_XML_AUSFUEHREN = '[IncidentsModul] GetIncidentReportXml ausführen';
export const GET_INCIDENT_REPORT_XML_ERFOLGREICH = '[IncidentsModul] GetIncidentReportXml laden erfolgreich';
export const GET_INCIDENT_REPORT_XML_FEHLER = '[IncidentsModul] GetIncidentReportXml Ladefehler';
export const GET_INCIDENT_REPORT_XML_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentReportXml nicht ausgeführt (evtl. Offline)';

export class GetIncidentReportXmlAction {
  readonly type = GET_INCIDENT_REPORT_XML;

  /**
   * There is no version argument, so optPayload is second here.
   */
  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentReportXmlAusfuehrenAction {
  readonly type = GET_INCIDENT_REPORT_XML_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Confirms the load for incident_id without the XML, because the effect discards the response.
 */
export class GetIncidentReportXmlErfolgreichAction {
  readonly type = GET_INCIDENT_REPORT_XML_ERFOLGREICH;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentReportXmlFehlerAction {
  readonly type = GET_INCIDENT_REPORT_XML_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no incident_id and is not in the union below, so a reducer typed with that union does not
 * handle it.
 */
export class GetIncidentReportXmlNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_REPORT_XML_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentReportXmlActions =
  GetIncidentReportXmlAction | GetIncidentReportXmlErfolgreichAction | GetIncidentReportXmlFehlerAction;
