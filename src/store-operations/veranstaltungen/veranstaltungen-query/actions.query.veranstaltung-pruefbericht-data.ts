// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for fetching the Pruefbericht of one Veranstaltung as data that goes
 * into the action itself. The start action names the Veranstaltung; success returns an object with
 * open keys, and failure returns a RequestError, both with the same id. Reducers get these three
 * as a union that is narrowed by type.
 */
export const GET_VERANSTALTUNG_PRUEFBERICHT_DATA = '[VeranstaltungenModul] GetVeranstaltungPruefberichtData laden';
export const GET_VERANSTALTUNG_PRUEFBERICHT_DATA_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtData ausführen';
export const GET_VERANSTALTUNG_PRUEFBERICHT_DATA_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtData laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFBERICHT_DATA_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtData Ladefehler';
export const GET_VERANSTALTUNG_PRUEFBERICHT_DATA_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtData nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPruefberichtDataAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_DATA;

  /**
   * With optPayload left out or undefined it becomes null, so ('42') yields veranstaltung_id '42'
   * and optPayload null, and receivers can test for null.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtDataAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_DATA_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Record<string, unknown> allows any key, so a misspelt key compiles too; each value is unknown
 * and needs a check before use.
 */
export class GetVeranstaltungPruefberichtDataErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_DATA_ERFOLGREICH;

  constructor(
    readonly payload: Record<string, unknown>,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtDataFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_DATA_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that set a loading flag on the start action isn't offered this type by the union, so
 * such a flag needs another way to be reset.
 */
export class GetVeranstaltungPruefberichtDataNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_DATA_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefberichtDataActions =
  | GetVeranstaltungPruefberichtDataAction
  | GetVeranstaltungPruefberichtDataErfolgreichAction
  | GetVeranstaltungPruefberichtDataFehlerAction;
