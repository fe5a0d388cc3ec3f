// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufBemerkungRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for setting the remark on a Prueflauf as a whole, in contrast to the actions
 * that set it on a single Aufgabe. The request type differs accordingly, so the compiler can tell
 * the two requests apart where their fields differ. The start action opens the operation, and the
 * Erfolgreich or Fehler action closes it with the same request attached.
 */
export const POST_PRUEFLAUF_BEMERKUNG_SETZEN = '[QschecksModul] PostPrueflaufBemerkungSetzen laden';
export const POST_PRUEFLAUF_BEMERKUNG_SETZEN_AUSFUEHREN = '[QschecksModul] PostPrueflaufBemerkungSetzen ausführen';
export const POST_PRUEFLAUF_BEMERKUNG_SETZEN_ERFOLGREICH =
  '[QschecksModul] PostPrueflaufBemerkungSetzen laden erfolgreich';
export const POST_PRUEFLAUF_BEMERKUNG_SETZEN_FEHLER = '[QschecksModul] PostPrueflaufBemerkungSetzen Ladefehler';
export const POST_PRUEFLAUF_BEMERKUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPrueflaufBemerkungSetzen nicht ausgeführt (evtl. Offline)';

export class PostPrueflaufBemerkungSetzenAction {
  readonly type = POST_PRUEFLAUF_BEMERKUNG_SETZEN;

  /**
   * Keeps the caller's request object itself, so it should not be changed once the action has been
   * dispatched.
   */
  constructor(
    readonly prueflaufBemerkungRequest: PrueflaufBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBemerkungSetzenAusfuehrenAction {
  readonly type = POST_PRUEFLAUF_BEMERKUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly prueflaufBemerkungRequest: PrueflaufBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBemerkungSetzenErfolgreichAction {
  readonly type = POST_PRUEFLAUF_BEMERKUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly prueflaufBemerkungRequest: PrueflaufBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBemerkungSetzenFehlerAction {
  readonly type = POST_PRUEFLAUF_BEMERKUNG_SETZEN_FEHLER;

  /**
   * The first argument must be a RequestError; the request follows so that the failed remark is
   * still at hand.
   */
  constructor(
    readonly payload: RequestError,
    readonly prueflaufBemerkungRequest: PrueflaufBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBemerkungSetzenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFLAUF_BEMERKUNG_SETZEN_NICHT_AUSGEFUEHRT;

  /**
   * Only optPayload is available here, so the remark that was not sent cannot be recovered from
   * this action unless the caller put it there.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPrueflaufBemerkungSetzenActions =
  | PostPrueflaufBemerkungSetzenAction
  | PostPrueflaufBemerkungSetzenErfolgreichAction
  | PostPrueflaufBemerkungSetzenFehlerAction;
