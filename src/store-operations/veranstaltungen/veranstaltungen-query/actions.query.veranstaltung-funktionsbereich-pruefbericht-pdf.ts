// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Models the loading of a Funktionsbereich's Pruefbericht as PDF. The load action holds two ids,
 * which come back in the success and failure actions so that an outcome can be assigned to its
 * report. The file itself is not a field of the success action, which keeps binary content out of
 * a reducer that copies its fields. Reducers receive three of the five actions through the union.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtPdf laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtPdf ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtPdf laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtPdf Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichPruefberichtPdf nicht ausgeführt (evtl. Offline)';

/**
 * The third argument is optPayload, not a Checkliste id; since it is unknown, a third id passed by
 * mistake would compile.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtPdfAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not assignable to the load action's type despite equal fields, because the literal types of type
 * differ.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtPdfAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Confirms the load for the two ids; a reducer can clear a loading flag with it.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtPdfErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error is required and comes first, so this action cannot be built from the ids alone.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtPdfFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Whatever the sender attached as optPayload is the one clue to the request that was not executed.
 */
export class GetVeranstaltungFunktionsbereichPruefberichtPdfNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_PRUEFBERICHT_PDF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichPruefberichtPdfActions =
  | GetVeranstaltungFunktionsbereichPruefberichtPdfAction
  | GetVeranstaltungFunktionsbereichPruefberichtPdfErfolgreichAction
  | GetVeranstaltungFunktionsbereichPruefberichtPdfFehlerAction;
