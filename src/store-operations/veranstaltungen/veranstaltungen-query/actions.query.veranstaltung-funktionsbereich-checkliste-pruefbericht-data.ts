// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for loading the Pruefbericht data of one Checkliste within a
 * Funktionsbereich of a Veranstaltung. Three ids address the report, and the load, execute,
 * success and failure actions all carry them in the same order. On success the data arrives as a
 * payload object, on failure a RequestError takes that place. Reducers get the load, success and
 * failure actions through the union at the end.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtData laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtData ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtData laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtData Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtData nicht ausgeführt (evtl. Offline)';

/**
 * All three ids are strings, so the compiler accepts them in any order; pass Veranstaltung,
 * Funktionsbereich, Checkliste.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtDataAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps its own type although the fields equal those of the load action, so the two can be
 * listened for separately.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtDataAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload's values are typed unknown, so a reader has to check or cast each one before use.
 * With the payload in front, the ids sit at positions two to four.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtDataErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_ERFOLGREICH;

  constructor(
    readonly payload: Record<string, unknown>,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the ids so that an error can be shown at the report it belongs to.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtDataFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Knows none of the three ids; a sender that must recognise its own request can put them into
 * optPayload.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtDataNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_DATA_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichChecklistePruefberichtDataActions =
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtDataAction
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtDataErfolgreichAction
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtDataFehlerAction;
