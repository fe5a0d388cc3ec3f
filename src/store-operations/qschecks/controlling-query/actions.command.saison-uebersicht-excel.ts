// Generated from api/qschecks.yaml by "npm run generate".

import type { SaisonUebersichtRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * The Excel operation has its own set of type strings, although it takes the same request type as
 * the plain season overview. Sharing them would let a reducer mistake an export for loaded
 * overview data.
 */
export const GET_SAISON_UEBERSICHT_EXCEL = '[QschecksModul] GetSaisonUebersichtExcel laden';
export const GET_SAISON_UEBERSICHT_EXCEL_AUSFUEHREN = '[QschecksModul] GetSaisonUebersichtExcel ausführen';
export const GET_SAISON_UEBERSICHT_EXCEL_ERFOLGREICH = '[QschecksModul] GetSaisonUebersichtExcel laden erfolgreich';
export const GET_SAISON_UEBERSICHT_EXCEL_FEHLER = '[QschecksModul] GetSaisonUebersichtExcel Ladefehler';
export const GET_SAISON_UEBERSICHT_EXCEL_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetSaisonUebersichtExcel nicht ausgeführt (evtl. Offline)';

/**
 * The filter for the export is the full SaisonUebersichtRequest, not a single id.
 */
export class GetSaisonUebersichtExcelAction {
  readonly type = GET_SAISON_UEBERSICHT_EXCEL;

  constructor(
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same constructor as above under another type, so swapping the two classes compiles where only
 * the fields matter.
 */
export class GetSaisonUebersichtExcelAusfuehrenAction {
  readonly type = GET_SAISON_UEBERSICHT_EXCEL_AUSFUEHREN;

  constructor(
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no payload field, unlike the success action of the plain overview. A reducer learns that the
 * export succeeded and for which request, but gets no file content.
 */
export class GetSaisonUebersichtExcelErfolgreichAction {
  readonly type = GET_SAISON_UEBERSICHT_EXCEL_ERFOLGREICH;

  constructor(
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The only one of these actions with a payload, which is the error.
 */
export class GetSaisonUebersichtExcelFehlerAction {
  readonly type = GET_SAISON_UEBERSICHT_EXCEL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly saisonUebersichtRequest: SaisonUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Brings just optPayload, so the request it refers to is not known from the action itself.
 */
export class GetSaisonUebersichtExcelNichtAusgefuehrtAction {
  readonly type = GET_SAISON_UEBERSICHT_EXCEL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetSaisonUebersichtExcelActions =
  GetSaisonUebersichtExcelAction | GetSaisonUebersichtExcelErfolgreichAction | GetSaisonUebersichtExcelFehlerAction;
