// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFallRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for reactivating a Funkprotokoll-Fall through the ngrx store. The request travels in
 * the trigger, the effect posts it, and the result action brings it back with the response or the
 * error. Because the request has the same type as in the other Fall commands, a handler has to
 * look at the type string to know that a Fall was reopened.
 */
export const POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN = '[VeranstaltungenModul] PostFunkprotokollFallReaktivieren laden';
export const POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollFallReaktivieren ausführen';
export const POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollFallReaktivieren laden erfolgreich';
export const POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollFallReaktivieren Ladefehler';
export const POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollFallReaktivieren nicht ausgeführt (evtl. Offline)';

/**
 * Seen by reducers as well as by the effect. In ngrx the reducers run first, so state set here is
 * already in place when the effect handles the action.
 */
export class PostFunkprotokollFallReaktivierenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallReaktivierenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is typed unknown and has to be narrowed or cast before use; the request beside it is
 * fully typed.
 */
export class PostFunkprotokollFallReaktivierenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallReaktivierenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Follows no request object, so state keyed by Fall cannot be updated from this action unless
 * optPayload identifies the Fall.
 */
export class PostFunkprotokollFallReaktivierenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollFallReaktivierenActions =
  | PostFunkprotokollFallReaktivierenAction
  | PostFunkprotokollFallReaktivierenErfolgreichAction
  | PostFunkprotokollFallReaktivierenFehlerAction;
