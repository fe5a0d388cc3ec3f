// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Handles the loading of a Checkliste's Pruefbericht as PDF at the level of store actions. The
 * load action names the report by three ids, and the success and failure actions repeat them. The
 * success action signals completion without delivering the file, since it has no payload field;
 * only the failure action has one, for the error. The execute and not-executed actions have types
 * of their own and are not part of the reducer union.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtPdf laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtPdf ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtPdf laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtPdf Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichChecklistePruefberichtPdf nicht ausgeführt (evtl. Offline)';

/**
 * For 'v1', 'f1', 'c1' the fields become veranstaltung_id 'v1', funktionsbereich_id 'f1' and
 * checkliste_id 'c1', with optPayload null.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Built with the same arguments as the load action, so type is what tells the two apart.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here the error comes before the ids. Passing the ids first, as for the success action, puts a
 * string where a RequestError is expected and does not compile.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has its own type instead of reusing the failure action, so being offline need not be shown as a
 * load error.
 */
export class GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_CHECKLISTE_PRUEFBERICHT_PDF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfActions =
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfAction
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfErfolgreichAction
  | GetVeranstaltungFunktionsbereichChecklistePruefberichtPdfFehlerAction;
