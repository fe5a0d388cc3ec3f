// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeDetail } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Represents the loading of one task's details. A start action with aufgabe_id leads to a success
 * action holding an AufgabeDetail or to a failure action holding a RequestError, and each repeats
 * the id. A reducer can thus work from the action alone.
 */
export const GET_AUFGABE_DETAIL = '[VeranstaltungenModul] GetAufgabeDetail laden';
export const GET_AUFGABE_DETAIL_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeDetail ausführen';
export const GET_AUFGABE_DETAIL_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeDetail laden erfolgreich';
export const GET_AUFGABE_DETAIL_FEHLER = '[VeranstaltungenModul] GetAufgabeDetail Ladefehler';
export const GET_AUFGABE_DETAIL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeDetail nicht ausgeführt (evtl. Offline)';

export class GetAufgabeDetailAction {
  readonly type = GET_AUFGABE_DETAIL;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reducers typed with the union below cannot handle this type; the compiler rejects such a case
 * label.
 */
export class GetAufgabeDetailAusfuehrenAction {
  readonly type = GET_AUFGABE_DETAIL_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id is kept apart from the payload, so the target entry is known without looking inside
 * AufgabeDetail.
 */
export class GetAufgabeDetailErfolgreichAction {
  readonly type = GET_AUFGABE_DETAIL_ERFOLGREICH;

  constructor(
    readonly payload: AufgabeDetail,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares the field name payload with the success action; only after a check on type does
 * TypeScript know which it is.
 */
export class GetAufgabeDetailFehlerAction {
  readonly type = GET_AUFGABE_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeDetailNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_DETAIL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeDetailActions =
  GetAufgabeDetailAction | GetAufgabeDetailErfolgreichAction | GetAufgabeDetailFehlerAction;
