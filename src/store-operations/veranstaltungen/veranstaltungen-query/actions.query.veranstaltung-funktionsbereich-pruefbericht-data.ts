// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Describes the loading of Pruefbericht data for a whole Funktionsbereich, without a Checkliste.
 * Two ids address the report, and the success and failure actions repeat them beside their
 * payload. That payload is a loosely typed object on success and a RequestError on failure, so a
 * consumer must narrow by type before reading it. The union at the end supports this narrowing, as
 * each class has a distinct literal type.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtData laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtData ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtData laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtData Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtData nicht ausgeführt (evtl. Offline)';

/**
 * Veranstaltung first, then Funktionsbereich; both are strings, so a mix-up compiles.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtDataAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the same ids as the load action, so a listener can run the query without looking the
 * load action up.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtDataAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The Record type promises string keys but says nothing about which keys exist or what they hold.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtDataErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_ERFOLGREICH;

  constructor(
    readonly payload: Record<string, unknown>,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without these ids a reducer could not tell which of several parallel loads failed.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtDataFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The text of its type names being offline as a possible cause, but the action has no field that
 * gives the actual reason.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtDataNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_DATA_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichPruefberichtDataActions =
  | GetVeranstaltungFunktionsbereichPruefberichtDataAction
  | GetVeranstaltungFunktionsbereichPruefberichtDataErfolgreichAction
  | GetVeranstaltungFunktionsbereichPruefberichtDataFehlerAction;
