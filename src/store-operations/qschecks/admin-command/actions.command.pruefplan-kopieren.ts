// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanKopieren command, from the start to a success or
 * failure, along with executing and not-executed variants. The literal type strings tell the
 * classes apart, since several of them have otherwise equal fields. The outcome actions hold the
 * original PruefplanRequest, so a reducer can find the copied plan's request without keeping it in
 * state.
 */
export const POST_PRUEFPLAN_KOPIEREN = '[QschecksModul] PostPruefplanKopieren laden';
export const POST_PRUEFPLAN_KOPIEREN_AUSFUEHREN = '[QschecksModul] PostPruefplanKopieren ausführen';
export const POST_PRUEFPLAN_KOPIEREN_ERFOLGREICH = '[QschecksModul] PostPruefplanKopieren laden erfolgreich';
export const POST_PRUEFPLAN_KOPIEREN_FEHLER = '[QschecksModul] PostPruefplanKopieren Ladefehler';
export const POST_PRUEFPLAN_KOPIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanKopieren nicht ausgeführt (evtl. Offline)';

export class PostPruefplanKopierenAction {
  readonly type = POST_PRUEFPLAN_KOPIEREN;

  constructor(
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally equal to the start action apart from type, so a handler has to match on the
 * constant and not on the fields.
 */
export class PostPruefplanKopierenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_KOPIEREN_AUSFUEHREN;

  constructor(
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanKopierenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_KOPIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanKopierenFehlerAction {
  readonly type = POST_PRUEFPLAN_KOPIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanRequest: PruefplanRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the reducer union; a reducer typed with that union gets no case for a call that was
 * not executed.
 */
export class PostPruefplanKopierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_KOPIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanKopierenActions =
  PostPruefplanKopierenAction | PostPruefplanKopierenErfolgreichAction | PostPruefplanKopierenFehlerAction;
