// Generated from api/qschecks.yaml by "npm run generate".

import type { QsChecksRolleBerechtigungenRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for setting the permissions of a role. The start action carries the request
 * body, which the matching effect posts and then copies by reference into the success or error
 * action. A reducer can therefore see what was sent next to how it ended. The type text says
 * "laden" here too, although the operation is a POST.
 */
export const POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN = '[QschecksModul] PostQsChecksRolleBerechtigungenSetzen laden';
export const POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN =
  '[QschecksModul] PostQsChecksRolleBerechtigungenSetzen ausführen';
export const POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH =
  '[QschecksModul] PostQsChecksRolleBerechtigungenSetzen laden erfolgreich';
export const POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER =
  '[QschecksModul] PostQsChecksRolleBerechtigungenSetzen Ladefehler';
export const POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostQsChecksRolleBerechtigungenSetzen nicht ausgeführt (evtl. Offline)';

/**
 * Keeps a reference to the caller's request object; changing that object after dispatch would
 * change this action as well.
 */
export class PostQsChecksRolleBerechtigungenSetzenAction {
  readonly type = POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN;

  constructor(
    readonly qsChecksRolleBerechtigungenRequest: QsChecksRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostQsChecksRolleBerechtigungenSetzenAusfuehrenAction {
  readonly type = POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN;

  constructor(
    readonly qsChecksRolleBerechtigungenRequest: QsChecksRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so the compiler demands a type check before its fields are read. For the
 * permissions that were sent, read the request field instead.
 */
export class PostQsChecksRolleBerechtigungenSetzenErfolgreichAction {
  readonly type = POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly qsChecksRolleBerechtigungenRequest: QsChecksRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostQsChecksRolleBerechtigungenSetzenFehlerAction {
  readonly type = POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly qsChecksRolleBerechtigungenRequest: QsChecksRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds neither the request nor an error, so whoever handles it can learn about the attempt
 * through optPayload alone.
 */
export class PostQsChecksRolleBerechtigungenSetzenNichtAusgefuehrtAction {
  readonly type = POST_QS_CHECKS_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostQsChecksRolleBerechtigungenSetzenActions =
  | PostQsChecksRolleBerechtigungenSetzenAction
  | PostQsChecksRolleBerechtigungenSetzenErfolgreichAction
  | PostQsChecksRolleBerechtigungenSetzenFehlerAction;
