// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefchecklisteRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Describes the copying of a Pruefcheckliste in store actions, from the start to success, failure
 * or no execution. The request goes along with the first four, while optPayload is open to all
 * five and is null unless given. The union at the end limits typed reducers to start, success and
 * failure, so execution and the not-executed case have to be handled elsewhere.
 */
export const POST_PRUEFCHECKLISTE_KOPIEREN = '[QschecksModul] PostPruefchecklisteKopieren laden';
export const POST_PRUEFCHECKLISTE_KOPIEREN_AUSFUEHREN = '[QschecksModul] PostPruefchecklisteKopieren ausführen';
export const POST_PRUEFCHECKLISTE_KOPIEREN_ERFOLGREICH =
  '[QschecksModul] PostPruefchecklisteKopieren laden erfolgreich';
export const POST_PRUEFCHECKLISTE_KOPIEREN_FEHLER = '[QschecksModul] PostPruefchecklisteKopieren Ladefehler';
export const POST_PRUEFCHECKLISTE_KOPIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefchecklisteKopieren nicht ausgeführt (evtl. Offline)';

export class PostPruefchecklisteKopierenAction {
  /**
   * The literal string is the discriminant: removal uses the same request type, so two actions
   * could hold equal data and differ here alone.
   */
  readonly type = POST_PRUEFCHECKLISTE_KOPIEREN;

  constructor(
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteKopierenAusfuehrenAction {
  readonly type = POST_PRUEFCHECKLISTE_KOPIEREN_AUSFUEHREN;

  constructor(
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteKopierenErfolgreichAction {
  readonly type = POST_PRUEFCHECKLISTE_KOPIEREN_ERFOLGREICH;

  /**
   * Payload is required even when there is no result to report, because it comes before the
   * request in the argument list.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteKopierenFehlerAction {
  readonly type = POST_PRUEFCHECKLISTE_KOPIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefchecklisteRequest: PruefchecklisteRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteKopierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFCHECKLISTE_KOPIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefchecklisteKopierenActions =
  | PostPruefchecklisteKopierenAction
  | PostPruefchecklisteKopierenErfolgreichAction
  | PostPruefchecklisteKopierenFehlerAction;
