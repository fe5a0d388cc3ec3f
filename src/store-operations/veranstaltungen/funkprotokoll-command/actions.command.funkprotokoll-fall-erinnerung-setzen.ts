// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFallRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for setting a reminder on a Funkprotokoll-Fall through the ngrx store. The trigger goes
 * to the effect with the request, and the effect replies with the success or the failure action,
 * each holding the same request object and optPayload. Three of the five classes form the union
 * that reducers use; the Ausfuehren and NichtAusgefuehrt messages stand outside it.
 */
export const POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN =
  '[VeranstaltungenModul] PostFunkprotokollFallErinnerungSetzen laden';
export const POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollFallErinnerungSetzen ausführen';
export const POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollFallErinnerungSetzen laden erfolgreich';
export const POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollFallErinnerungSetzen Ladefehler';
export const POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollFallErinnerungSetzen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollFallErinnerungSetzenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the trigger, so one can be constructed in place of the other without
 * a compile error. They are not interchangeable: the effect is registered on the trigger's type.
 */
export class PostFunkprotokollFallErinnerungSetzenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollFallErinnerungSetzenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the request next to the error, so a handler can show or dispatch again exactly what
 * failed.
 */
export class PostFunkprotokollFallErinnerungSetzenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollFallRequest: FunkprotokollFallRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Distinct from the Fehler action: there is no RequestError to inspect, just the optional value
 * handed in by whoever creates it.
 */
export class PostFunkprotokollFallErinnerungSetzenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollFallErinnerungSetzenActions =
  | PostFunkprotokollFallErinnerungSetzenAction
  | PostFunkprotokollFallErinnerungSetzenErfolgreichAction
  | PostFunkprotokollFallErinnerungSetzenFehlerAction;
