// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefchecklisteReihenfolgeRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Takes a new order of Pruefchecklisten through the store as a request with several possible
 * endings. Start and execute are alike except for their type; success and failure each put their
 * own payload before the order request. Reducers using the exported union can react to the start
 * and then to success or failure, with the requested order available in all three.
 */
export const POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN = '[QschecksModul] PostPruefchecklisteReihenfolgeSetzen laden';
export const POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_AUSFUEHREN =
  '[QschecksModul] PostPruefchecklisteReihenfolgeSetzen ausführen';
export const POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_ERFOLGREICH =
  '[QschecksModul] PostPruefchecklisteReihenfolgeSetzen laden erfolgreich';
export const POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_FEHLER =
  '[QschecksModul] PostPruefchecklisteReihenfolgeSetzen Ladefehler';
/**
 * This string must stay different from the failure text, since matching goes by value and the two
 * endings carry different fields.
 */
export const POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefchecklisteReihenfolgeSetzen nicht ausgeführt (evtl. Offline)';

export class PostPruefchecklisteReihenfolgeSetzenAction {
  readonly type = POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN;

  constructor(
    readonly pruefchecklisteReihenfolgeRequest: PruefchecklisteReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteReihenfolgeSetzenAusfuehrenAction {
  readonly type = POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_AUSFUEHREN;

  constructor(
    readonly pruefchecklisteReihenfolgeRequest: PruefchecklisteReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteReihenfolgeSetzenErfolgreichAction {
  readonly type = POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_ERFOLGREICH;

  /**
   * Keeping the request here lets a reducer apply the requested order once it is confirmed,
   * without having stored it at the start.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefchecklisteReihenfolgeRequest: PruefchecklisteReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteReihenfolgeSetzenFehlerAction {
  readonly type = POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefchecklisteReihenfolgeRequest: PruefchecklisteReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds neither an error nor the order request, so code shared with the failure action cannot read
 * those fields here.
 */
export class PostPruefchecklisteReihenfolgeSetzenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFCHECKLISTE_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefchecklisteReihenfolgeSetzenActions =
  | PostPruefchecklisteReihenfolgeSetzenAction
  | PostPruefchecklisteReihenfolgeSetzenErfolgreichAction
  | PostPruefchecklisteReihenfolgeSetzenFehlerAction;
