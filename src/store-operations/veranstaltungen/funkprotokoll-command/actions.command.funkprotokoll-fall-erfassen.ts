// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFallRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for recording a Funkprotokoll-Fall through the ngrx store. One dispatch of the trigger
 * leads, by way of the effect, to a success or a failure action, and both carry the original
 * request beside the response or error. The constants are shared by the classes and the effect, so
 * a changed string stays consistent as long as nobody writes it out by hand.
 */
export const POST_FUNKPROTOKOLL_FALL_ERFASSEN = '[VeranstaltungenModul] PostFunkprotokollFallErfassen laden';
export const POST_FUNKPROTOKOLL_FALL_ERFASSEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollFallErfassen ausführen';
export const POST_FUNKPROTOKOLL_FALL_ERFASSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollFallErfassen laden erfolgreich';
export const POST_FUNKPROTOKOLL_FALL_ERFASSEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollFallErfassen Ladefehler';
export const POST_FUNKPROTOKOLL_FALL_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollFallErfassen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollFallErfassenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERFASSEN;

  /**
   * The default applies to undefined as well as to a missing argument, so consumers test
   * optPayload for null and need not expect undefined from a default call.
   */
  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallErfassenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallErfassenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERFASSEN_ERFOLGREICH;

  /**
   * Parameter order matters to the effect, which passes the arguments by position. A swap of
   * payload and optPayload would not be caught, because both are unknown.
   */
  constructor(
    readonly payload: unknown,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallErfassenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither request nor error is available here; a caller that wants to recognise its attempt has to
 * supply optPayload.
 */
export class PostFunkprotokollFallErfassenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollFallErfassenActions =
  | PostFunkprotokollFallErfassenAction
  | PostFunkprotokollFallErfassenErfolgreichAction
  | PostFunkprotokollFallErfassenFehlerAction;
