// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBemerkung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of reading the Bemerkung of one task. The query is keyed by aufgabe_id, which
 * the start action brings in and both outcomes repeat, so a loaded AufgabeBemerkung can be stored
 * under the right task. The type constants act as discriminants for the union that closes the
 * module.
 */
export const GET_AUFGABE_BEMERKUNG = '[VeranstaltungenModul] GetAufgabeBemerkung laden';
export const GET_AUFGABE_BEMERKUNG_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeBemerkung ausführen';
export const GET_AUFGABE_BEMERKUNG_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeBemerkung laden erfolgreich';
export const GET_AUFGABE_BEMERKUNG_FEHLER = '[VeranstaltungenModul] GetAufgabeBemerkung Ladefehler';
export const GET_AUFGABE_BEMERKUNG_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeBemerkung nicht ausgeführt (evtl. Offline)';

export class GetAufgabeBemerkungAction {
  readonly type = GET_AUFGABE_BEMERKUNG;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the start action under another type, and not part of the reducer union.
 */
export class GetAufgabeBemerkungAusfuehrenAction {
  readonly type = GET_AUFGABE_BEMERKUNG_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the command actions, payload has a concrete type here and can be read without narrowing.
 */
export class GetAufgabeBemerkungErfolgreichAction {
  readonly type = GET_AUFGABE_BEMERKUNG_ERFOLGREICH;

  constructor(
    readonly payload: AufgabeBemerkung,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeBemerkungFehlerAction {
  readonly type = GET_AUFGABE_BEMERKUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not carry aufgabe_id, so a loading flag kept per task cannot be cleared from this action
 * alone.
 */
export class GetAufgabeBemerkungNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_BEMERKUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeBemerkungActions =
  GetAufgabeBemerkungAction | GetAufgabeBemerkungErfolgreichAction | GetAufgabeBemerkungFehlerAction;
