// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFallRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for closing a Funkprotokoll-Fall through the ngrx store. The trigger carries the
 * request to the effect, which answers with either a success or a failure action built from the
 * same request and optPayload. Matching is done on the type strings, so each string has to stay
 * unique across the store; here the operation name inside it keeps it apart from the sibling
 * commands.
 */
export const POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN = '[VeranstaltungenModul] PostFunkprotokollFallAbschliessen laden';
export const POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollFallAbschliessen ausführen';
export const POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollFallAbschliessen laden erfolgreich';
export const POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollFallAbschliessen Ladefehler';
export const POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollFallAbschliessen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollFallAbschliessenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the trigger and differs in type alone. The effect is registered on the
 * trigger's type, not on this one, and the union at the end leaves this class out.
 */
export class PostFunkprotokollFallAbschliessenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallAbschliessenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is the RequestError here, whereas in the success action it is the response. Check type
 * before reading it.
 */
export class PostFunkprotokollFallAbschliessenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries optPayload alone, so a handler cannot read from it which Fall was meant unless the
 * caller put that there.
 */
export class PostFunkprotokollFallAbschliessenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollFallAbschliessenActions =
  | PostFunkprotokollFallAbschliessenAction
  | PostFunkprotokollFallAbschliessenErfolgreichAction
  | PostFunkprotokollFallAbschliessenFehlerAction;
