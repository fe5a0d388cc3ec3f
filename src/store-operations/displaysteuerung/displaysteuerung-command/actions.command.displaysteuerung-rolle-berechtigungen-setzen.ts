// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { DisplaysteuerungRolleBerechtigungenRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for setting a role's display control permissions. A request object
 * starts the operation, and the success and failure actions carry it again beside the response or
 * the error. Reducers that use the union at the end of the file see the start and both outcomes,
 * while the remaining two actions are left out of it.
 */
export const POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN =
  '[DisplaysteuerungModul] PostDisplaysteuerungRolleBerechtigungenSetzen laden';
export const POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostDisplaysteuerungRolleBerechtigungenSetzen ausführen';
export const POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostDisplaysteuerungRolleBerechtigungenSetzen laden erfolgreich';
export const POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER =
  '[DisplaysteuerungModul] PostDisplaysteuerungRolleBerechtigungenSetzen Ladefehler';
export const POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostDisplaysteuerungRolleBerechtigungenSetzen nicht ausgeführt (evtl. Offline)';

/**
 * The readonly fields block reassignment but do not freeze the request, so callers should not
 * change the object after dispatching it.
 */
export class PostDisplaysteuerungRolleBerechtigungenSetzenAction {
  readonly type = POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN;

  constructor(
    readonly displaysteuerungRolleBerechtigungenRequest: DisplaysteuerungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostDisplaysteuerungRolleBerechtigungenSetzenAusfuehrenAction {
  readonly type = POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_AUSFUEHREN;

  constructor(
    readonly displaysteuerungRolleBerechtigungenRequest: DisplaysteuerungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * As the response is untyped, a reducer that wants to show the new permissions has typed access to
 * them only through the request.
 */
export class PostDisplaysteuerungRolleBerechtigungenSetzenErfolgreichAction {
  readonly type = POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly displaysteuerungRolleBerechtigungenRequest: DisplaysteuerungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request here describes permissions that were asked for, not confirmed, so it should not be
 * stored as the current state.
 */
export class PostDisplaysteuerungRolleBerechtigungenSetzenFehlerAction {
  readonly type = POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly displaysteuerungRolleBerechtigungenRequest: DisplaysteuerungRolleBerechtigungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action because it has no RequestError to report; optPayload is null
 * unless the creator supplies context.
 */
export class PostDisplaysteuerungRolleBerechtigungenSetzenNichtAusgefuehrtAction {
  readonly type = POST_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNGEN_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDisplaysteuerungRolleBerechtigungenSetzenActions =
  | PostDisplaysteuerungRolleBerechtigungenSetzenAction
  | PostDisplaysteuerungRolleBerechtigungenSetzenErfolgreichAction
  | PostDisplaysteuerungRolleBerechtigungenSetzenFehlerAction;
