// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Type strings are what NgRx matches on, so each must stay unique across the whole store. The
 * effect for this query listens to this first one.
 */
export const GET_CHECKLISTE_AUFGABEN = '[VeranstaltungenModul] GetChecklisteAufgaben laden';
export const GET_CHECKLISTE_AUFGABEN_AUSFUEHREN = '[VeranstaltungenModul] GetChecklisteAufgaben ausführen';
export const GET_CHECKLISTE_AUFGABEN_ERFOLGREICH = '[VeranstaltungenModul] GetChecklisteAufgaben laden erfolgreich';
export const GET_CHECKLISTE_AUFGABEN_FEHLER = '[VeranstaltungenModul] GetChecklisteAufgaben Ladefehler';
export const GET_CHECKLISTE_AUFGABEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetChecklisteAufgaben nicht ausgeführt (evtl. Offline)';

/**
 * Starts the query: the effect reads checkliste_id for the service call and copies both fields
 * into the outcome action.
 */
export class GetChecklisteAufgabenAction {
  readonly type = GET_CHECKLISTE_AUFGABEN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the starting action, told apart by type alone. It is not in the union below, so a
 * reducer typed with that union does not see it.
 */
export class GetChecklisteAufgabenAusfuehrenAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_AUSFUEHREN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the response as unknown, so a consumer must narrow it before use. checkliste_id tells
 * which checklist the tasks belong to.
 */
export class GetChecklisteAufgabenErfolgreichAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the error, not data; check type before reading it.
 */
export class GetChecklisteAufgabenFehlerAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no checkliste_id, so whoever needs the id here must have put it into optPayload.
 */
export class GetChecklisteAufgabenNichtAusgefuehrtAction {
  readonly type = GET_CHECKLISTE_AUFGABEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetChecklisteAufgabenActions =
  GetChecklisteAufgabenAction | GetChecklisteAufgabenErfolgreichAction | GetChecklisteAufgabenFehlerAction;
