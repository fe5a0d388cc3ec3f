// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Provides the actions for loading a Checkliste's Pruefbericht as XML. Ids for Veranstaltung,
 * Funktionsbereich and Checkliste select the report and travel with the load, execute, success and
 * failure actions. Success carries no XML, just the ids and optPayload, so a reducer can record
 * that the load is done but not store the content from a dedicated field. The constants end in XML
 * and their texts name the operation, which keeps them apart from the PDF and data variants.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtXml laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtXml ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtXml laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtXml Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtXml nicht ausgeführt (evtl. Offline)';

/**
 * Passing undefined for optPayload gives null as well, because the default applies to it; other
 * values are kept as they are.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the union below, so a reducer typed with that union has no case for it.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * There is no payload to read here; after narrowing to this type, accessing payload is a compile
 * error.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Combines the RequestError with all three ids, enough to mark exactly one report as failed.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A loading flag set by the load action is not cleared by a reducer that handles just the union,
 * since this action is not in it.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_XML_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlActions =
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlAction
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlErfolgreichAction
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtXmlFehlerAction;
