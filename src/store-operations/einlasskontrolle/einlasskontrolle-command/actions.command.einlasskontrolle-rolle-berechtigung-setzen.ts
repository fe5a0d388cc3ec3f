// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { EinlasskontrolleRolleOptionenRequest } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * The string says "laden" although the operation is a POST; the wording has no effect on
 * behaviour, because the value serves just as a key for matching actions. It has to stay unique
 * across the store.
 */
export const POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN =
  '[EinlasskontrolleModul] PostEinlasskontrolleRolleBerechtigungSetzen laden';
export const POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_AUSFUEHREN =
  '[EinlasskontrolleModul] PostEinlasskontrolleRolleBerechtigungSetzen ausführen';
export const POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_ERFOLGREICH =
  '[EinlasskontrolleModul] PostEinlasskontrolleRolleBerechtigungSetzen laden erfolgreich';
export const POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_FEHLER =
  '[EinlasskontrolleModul] PostEinlasskontrolleRolleBerechtigungSetzen Ladefehler';
export const POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] PostEinlasskontrolleRolleBerechtigungSetzen nicht ausgeführt (evtl. Offline)';

/**
 * Holds the request body by reference, not as a copy. Changing the object after the action is
 * created also changes what the action, and anything else holding it, sees, so build a new object
 * for another request.
 */
export class PostEinlasskontrolleRolleBerechtigungSetzenAction {
  readonly type = POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN;

  constructor(
    readonly einlasskontrolleRolleOptionenRequest: EinlasskontrolleRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostEinlasskontrolleRolleBerechtigungSetzenAusfuehrenAction {
  readonly type = POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly einlasskontrolleRolleOptionenRequest: EinlasskontrolleRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the request beside the response, because payload is unknown and may not say which
 * settings were sent. A reducer can take the submitted values from the request once the success
 * has arrived.
 */
export class PostEinlasskontrolleRolleBerechtigungSetzenErfolgreichAction {
  readonly type = POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly einlasskontrolleRolleOptionenRequest: EinlasskontrolleRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the rejected request together with the error, so a handler can show which change failed or
 * build a new action from the same body.
 */
export class PostEinlasskontrolleRolleBerechtigungSetzenFehlerAction {
  readonly type = POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly einlasskontrolleRolleOptionenRequest: EinlasskontrolleRolleOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lacks the request body, so it cannot be repeated from this action alone; the sender would have
 * to place what it needs in optPayload.
 */
export class PostEinlasskontrolleRolleBerechtigungSetzenNichtAusgefuehrtAction {
  readonly type = POST_EINLASSKONTROLLE_ROLLE_BERECHTIGUNG_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostEinlasskontrolleRolleBerechtigungSetzenActions =
  | PostEinlasskontrolleRolleBerechtigungSetzenAction
  | PostEinlasskontrolleRolleBerechtigungSetzenErfolgreichAction
  | PostEinlasskontrolleRolleBerechtigungSetzenFehlerAction;
