// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for fetching the Pruefbericht of one Veranstaltung as a PDF. In contrast
 * to the data and XML operations, the success action has no payload, so the document itself
 * doesn't pass through the store with it. What a reducer can record is which Veranstaltung was
 * asked for, whether it worked, and the RequestError if it didn't.
 */
export const GET_VERANSTALTUNG_PRUEFBERICHT_PDF = '[VeranstaltungenModul] GetVeranstaltungPruefberichtPdf laden';
export const GET_VERANSTALTUNG_PRUEFBERICHT_PDF_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtPdf ausführen';
export const GET_VERANSTALTUNG_PRUEFBERICHT_PDF_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtPdf laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFBERICHT_PDF_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtPdf Ladefehler';
export const GET_VERANSTALTUNG_PRUEFBERICHT_PDF_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungPruefberichtPdf nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPruefberichtPdfAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_PDF;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the id and optPayload of the start action, so a handler of this type has all the request
 * needs without looking back at the first one.
 */
export class GetVeranstaltungPruefberichtPdfAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_PDF_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id is the first argument here because there is no payload; in the failure action it moves to
 * second place behind the error.
 */
export class GetVeranstaltungPruefberichtPdfErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_PDF_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtPdfFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_PDF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPruefberichtPdfNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFBERICHT_PDF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPruefberichtPdfActions =
  | GetVeranstaltungPruefberichtPdfAction
  | GetVeranstaltungPruefberichtPdfErfolgreichAction
  | GetVeranstaltungPruefberichtPdfFehlerAction;
