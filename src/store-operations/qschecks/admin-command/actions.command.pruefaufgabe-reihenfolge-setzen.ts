// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefaufgabeReihenfolgeRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Carries a change to the order of Pruefaufgaben through the store, from the start action over
 * execution to an outcome. The order request is held by the start, execute, success and failure
 * actions, and optPayload can accompany all of them as free data from the caller. Reducers typed
 * with the closing union handle start, success and failure, while execution and the not-executed
 * case stay outside it.
 */
export const POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN = '[QschecksModul] PostPruefaufgabeReihenfolgeSetzen laden';
export const POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_AUSFUEHREN =
  '[QschecksModul] PostPruefaufgabeReihenfolgeSetzen ausführen';
export const POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_ERFOLGREICH =
  '[QschecksModul] PostPruefaufgabeReihenfolgeSetzen laden erfolgreich';
export const POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_FEHLER =
  '[QschecksModul] PostPruefaufgabeReihenfolgeSetzen Ladefehler';
export const POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefaufgabeReihenfolgeSetzen nicht ausgeführt (evtl. Offline)';

export class PostPruefaufgabeReihenfolgeSetzenAction {
  readonly type = POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN;

  constructor(
    readonly pruefaufgabeReihenfolgeRequest: PruefaufgabeReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Matches the start action in shape but is missing from the union, so a reducer switch on that
 * union cannot have a case for it.
 */
export class PostPruefaufgabeReihenfolgeSetzenAusfuehrenAction {
  readonly type = POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_AUSFUEHREN;

  constructor(
    readonly pruefaufgabeReihenfolgeRequest: PruefaufgabeReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeReihenfolgeSetzenErfolgreichAction {
  readonly type = POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_ERFOLGREICH;

  /**
   * The request is kept beside the result, so the order that was asked for is still at hand even
   * if payload holds nothing useful.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefaufgabeReihenfolgeRequest: PruefaufgabeReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeReihenfolgeSetzenFehlerAction {
  readonly type = POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefaufgabeReihenfolgeRequest: PruefaufgabeReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeReihenfolgeSetzenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFAUFGABE_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT;

  /**
   * With optPayload as the single argument, data needed to undo an order already shown on screen
   * has to be passed in there.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefaufgabeReihenfolgeSetzenActions =
  | PostPruefaufgabeReihenfolgeSetzenAction
  | PostPruefaufgabeReihenfolgeSetzenErfolgreichAction
  | PostPruefaufgabeReihenfolgeSetzenFehlerAction;
