// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Provides the store actions for loading a Funktionsbereich's Pruefbericht as XML, addressed by
 * two ids. A load ends in success, failure or not executed; the first two name the report again,
 * the last does not. Neither the XML nor any other result is a field of the success action, so it
 * serves as a signal of completion. The union at the end is the contract with reducers, so a new
 * case there has to be added to it first.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtXml laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtXml ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtXml laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtXml Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtXml nicht ausgeführt (evtl. Offline)';

/**
 * With 'v1' and 'f1' the action asks for the report of Funktionsbereich 'f1' in Veranstaltung
 * 'v1', and optPayload is null.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtXmlAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Uses the type ending in ausführen, while the load action's ends in laden.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtXmlAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reading payload from the union needs a check for the failure type first, as this class does not
 * have the field.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtXmlErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the ids beside the error, so the same load can be requested again from this action's
 * fields.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtXmlFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Cannot be used to repeat the load unless the sender put the ids into optPayload.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtXmlNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_XML_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichPruefberichtXmlActions =
  | GetVeranstaltungFunktionsbereichPruefberichtXmlAction
  | GetVeranstaltungFunktionsbereichPruefberichtXmlErfolgreichAction
  | GetVeranstaltungFunktionsbereichPruefberichtXmlFehlerAction;
