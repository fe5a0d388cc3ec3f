// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefchecklisteRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Provides the store actions for removing a Pruefcheckliste, linked by the request that start,
 * execute, success and failure all hold. A run begins with the start action and may end in
 * success, in failure or in the not-executed action. Since the last of these is outside the
 * exported union, a reducer that marks the removal as running on start gets no typed signal from
 * it when nothing was executed.
 */
export const POST_PRUEFCHECKLISTE_ENTFERNEN = '[QschecksModul] PostPruefchecklisteEntfernen laden';
export const POST_PRUEFCHECKLISTE_ENTFERNEN_AUSFUEHREN = '[QschecksModul] PostPruefchecklisteEntfernen ausführen';
export const POST_PRUEFCHECKLISTE_ENTFERNEN_ERFOLGREICH =
  '[QschecksModul] PostPruefchecklisteEntfernen laden erfolgreich';
export const POST_PRUEFCHECKLISTE_ENTFERNEN_FEHLER = '[QschecksModul] PostPruefchecklisteEntfernen Ladefehler';
export const POST_PRUEFCHECKLISTE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefchecklisteEntfernen nicht ausgeführt (evtl. Offline)';

export class PostPruefchecklisteEntfernenAction {
  readonly type = POST_PRUEFCHECKLISTE_ENTFERNEN;

  constructor(
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the start action, so both values can be handed over unchanged when
 * one follows the other.
 */
export class PostPruefchecklisteEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFCHECKLISTE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteEntfernenErfolgreichAction {
  readonly type = POST_PRUEFCHECKLISTE_ENTFERNEN_ERFOLGREICH;

  /**
   * The request identifies what was removed, so a reducer can work from it instead of relying on
   * the unknown payload.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteEntfernenFehlerAction {
  readonly type = POST_PRUEFCHECKLISTE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFCHECKLISTE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefchecklisteEntfernenActions =
  | PostPruefchecklisteEntfernenAction
  | PostPruefchecklisteEntfernenErfolgreichAction
  | PostPruefchecklisteEntfernenFehlerAction;
