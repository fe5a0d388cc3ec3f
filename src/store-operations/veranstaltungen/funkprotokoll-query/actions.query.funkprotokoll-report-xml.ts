// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for fetching the XML report of a Veranstaltung, optionally for one
 * fall_id. Success repeats the request values without the XML itself, so state built from it can
 * show completion but not content. Failure carries a RequestError together with the same values,
 * which allows an error to be shown for the right report.
 */
export const GET_FUNKPROTOKOLL_REPORT_XML = '[VeranstaltungenModul] GetFunkprotokollReportXml laden';
export const GET_FUNKPROTOKOLL_REPORT_XML_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollReportXml ausführen';
export const GET_FUNKPROTOKOLL_REPORT_XML_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollReportXml laden erfolgreich';
export const GET_FUNKPROTOKOLL_REPORT_XML_FEHLER = '[VeranstaltungenModul] GetFunkprotokollReportXml Ladefehler';
export const GET_FUNKPROTOKOLL_REPORT_XML_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollReportXml nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollReportXmlAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_XML;

  /**
   * An omitted fall_id stays undefined while an omitted optPayload becomes null, so test fall_id
   * against both null and undefined.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportXmlAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_XML_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportXmlErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_XML_ERFOLGREICH;

  /**
   * Takes the same arguments as the trigger, so only type separates a finished request from a
   * started one.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollReportXmlFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_XML_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly fall_id?: string | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not covered by the reducer union below, and without the ids of the request.
 */
export class GetFunkprotokollReportXmlNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_REPORT_XML_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollReportXmlActions =
  GetFunkprotokollReportXmlAction | GetFunkprotokollReportXmlErfolgreichAction | GetFunkprotokollReportXmlFehlerAction;
