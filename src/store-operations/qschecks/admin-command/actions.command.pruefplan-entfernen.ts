// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanEntfernen command: the start, its success or failure,
 * and separate ones for executing and for not being executed. Each class fixes type to its own
 * constant, so checking type narrows the union at the end to one class. Success and failure carry
 * the request and optPayload beside the result, so a handler can tell which call they belong to.
 */
export const POST_PRUEFPLAN_ENTFERNEN = '[QschecksModul] PostPruefplanEntfernen laden';
export const POST_PRUEFPLAN_ENTFERNEN_AUSFUEHREN = '[QschecksModul] PostPruefplanEntfernen ausführen';
export const POST_PRUEFPLAN_ENTFERNEN_ERFOLGREICH = '[QschecksModul] PostPruefplanEntfernen laden erfolgreich';
export const POST_PRUEFPLAN_ENTFERNEN_FEHLER = '[QschecksModul] PostPruefplanEntfernen Ladefehler';
export const POST_PRUEFPLAN_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanEntfernen nicht ausgeführt (evtl. Offline)';

export class PostPruefplanEntfernenAction {
  readonly type = POST_PRUEFPLAN_ENTFERNEN;

  constructor(
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action and differs only in type; the reducer union leaves it
 * out.
 */
export class PostPruefplanEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanEntfernenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanEntfernenFehlerAction {
  readonly type = POST_PRUEFPLAN_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes no request, so anything that identifies the call has to travel in optPayload.
 */
export class PostPruefplanEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanEntfernenActions =
  PostPruefplanEntfernenAction | PostPruefplanEntfernenErfolgreichAction | PostPruefplanEntfernenFehlerAction;
