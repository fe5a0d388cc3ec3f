// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFallRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for removing a Funkprotokoll-Fall through the ngrx store. The effect takes the request
 * out of the trigger, posts it, and wraps the response or the error in a result action together
 * with that request. The request type is the one the other Fall commands use as well, so nothing
 * but the type string tells a removal from, say, a closing.
 */
export const POST_FUNKPROTOKOLL_FALL_ENTFERNEN = '[VeranstaltungenModul] PostFunkprotokollFallEntfernen laden';
export const POST_FUNKPROTOKOLL_FALL_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollFallEntfernen ausführen';
export const POST_FUNKPROTOKOLL_FALL_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollFallEntfernen laden erfolgreich';
export const POST_FUNKPROTOKOLL_FALL_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollFallEntfernen Ladefehler';
export const POST_FUNKPROTOKOLL_FALL_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollFallEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollFallEntfernenAction {
  /**
   * readonly keeps the literal type of the constant instead of widening it to string. The union
   * below needs that to narrow an action by its type.
   */
  readonly type = POST_FUNKPROTOKOLL_FALL_ENTFERNEN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallEntfernenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is unknown, so a reducer that has to know which Fall is gone can take it from the
 * repeated request without casting payload.
 */
export class PostFunkprotokollFallEntfernenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallEntfernenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer typed with that union has no case for it.
 */
export class PostFunkprotokollFallEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollFallEntfernenActions =
  | PostFunkprotokollFallEntfernenAction
  | PostFunkprotokollFallEntfernenErfolgreichAction
  | PostFunkprotokollFallEntfernenFehlerAction;
