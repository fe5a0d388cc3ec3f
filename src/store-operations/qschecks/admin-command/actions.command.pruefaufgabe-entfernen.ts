// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefaufgabeRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Gives the store a set of actions for removing a Pruefaufgabe, one for the start, one for
 * execution and one for each way it can end. The request passed to the start action is carried
 * again by the execute, success and failure actions, so a handler can tell which call an outcome
 * belongs to. The union at the end covers start, success and failure, so a reducer typed with it
 * does not see the other two.
 */
export const POST_PRUEFAUFGABE_ENTFERNEN = '[QschecksModul] PostPruefaufgabeEntfernen laden';
export const POST_PRUEFAUFGABE_ENTFERNEN_AUSFUEHREN = '[QschecksModul] PostPruefaufgabeEntfernen ausführen';
export const POST_PRUEFAUFGABE_ENTFERNEN_ERFOLGREICH = '[QschecksModul] PostPruefaufgabeEntfernen laden erfolgreich';
export const POST_PRUEFAUFGABE_ENTFERNEN_FEHLER = '[QschecksModul] PostPruefaufgabeEntfernen Ladefehler';
export const POST_PRUEFAUFGABE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefaufgabeEntfernen nicht ausgeführt (evtl. Offline)';

export class PostPruefaufgabeEntfernenAction {
  readonly type = POST_PRUEFAUFGABE_ENTFERNEN;

  constructor(
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action, so the type string is the one thing that tells the two
 * apart.
 */
export class PostPruefaufgabeEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFAUFGABE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeEntfernenErfolgreichAction {
  readonly type = POST_PRUEFAUFGABE_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeEntfernenFehlerAction {
  readonly type = POST_PRUEFAUFGABE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefaufgabeRequest: PruefaufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request, so a handler that must know which removal was skipped can learn it only from
 * optPayload.
 */
export class PostPruefaufgabeEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFAUFGABE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefaufgabeEntfernenActions =
  PostPruefaufgabeEntfernenAction | PostPruefaufgabeEntfernenErfolgreichAction | PostPruefaufgabeEntfernenFehlerAction;
