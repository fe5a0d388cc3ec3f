// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for fetching the Pruefbericht of one Veranstaltung as XML. The result
 * travels inside the success action, but as unknown, so its form is left open to whoever reads it.
 * Start, success and failure carry the veranstaltung_id and form the reducer union; the other two
 * actions are for listeners outside that union.
 */
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML = '[VeranstaltungenModul] GetVeranstaltungPruefberichtXml laden';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXml ausführen';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXml laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXml Ladefehler';
export const GET_VERANSTALTUNG_PRUEFBERICHT_XML_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtXml nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPruefberichtXmlAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtXmlAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reader can't assume a string or a parsed document: the declared type permits either, and also
 * null, so it has to test before use.
 */
export class GetVeranstaltungPruefberichtXmlErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload exists in both outcomes but not in the start action, so reading it on the un-narrowed
 * union is a type error.
 */
export class GetVeranstaltungPruefberichtXmlFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtXmlNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_XML_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefberichtXmlActions =
  | GetVeranstaltungPruefberichtXmlAction
  | GetVeranstaltungPruefberichtXmlErfolgreichAction
  | GetVeranstaltungPruefberichtXmlFehlerAction;
