// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Covers updating a Pruefplan with store actions for its start, its execution and its possible
 * endings. The model request accompanies the run until success or failure, so the outcome can be
 * matched to what was sent. The union for reducers contains the start and these two outcomes; a
 * run that is not executed ends with an action outside it, which has no request either.
 */
export const POST_PRUEFPLAN_AKTUALISIEREN = '[QschecksModul] PostPruefplanAktualisieren laden';
export const POST_PRUEFPLAN_AKTUALISIEREN_AUSFUEHREN = '[QschecksModul] PostPruefplanAktualisieren ausführen';
export const POST_PRUEFPLAN_AKTUALISIEREN_ERFOLGREICH = '[QschecksModul] PostPruefplanAktualisieren laden erfolgreich';
export const POST_PRUEFPLAN_AKTUALISIEREN_FEHLER = '[QschecksModul] PostPruefplanAktualisieren Ladefehler';
export const POST_PRUEFPLAN_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostPruefplanAktualisierenAction {
  readonly type = POST_PRUEFPLAN_AKTUALISIEREN;

  constructor(
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanAktualisierenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Offers both the submitted model and the unknown result, and a reducer reading the typed request
 * avoids narrowing payload.
 */
export class PostPruefplanAktualisierenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanAktualisierenFehlerAction {
  readonly type = POST_PRUEFPLAN_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from failure in that there is no RequestError to show, so a message to the user has to
 * come from elsewhere.
 */
export class PostPruefplanAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanAktualisierenActions =
  | PostPruefplanAktualisierenAction
  | PostPruefplanAktualisierenErfolgreichAction
  | PostPruefplanAktualisierenFehlerAction;
