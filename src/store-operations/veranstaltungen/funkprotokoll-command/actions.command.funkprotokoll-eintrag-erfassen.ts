// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollEintragRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Carries the Funkprotokoll-Eintrag erfassen command through the ngrx store as plain messages. A
 * dispatched trigger holds the request, the effect for this operation posts it, and the result
 * returns as the Erfolgreich or the Fehler action. Both results repeat the request and optPayload
 * of the trigger, so a handler needs no lookup to know what was sent.
 */
export const POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN = '[VeranstaltungenModul] PostFunkprotokollEintragErfassen laden';
export const POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollEintragErfassen ausführen';
export const POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollEintragErfassen laden erfolgreich';
export const POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollEintragErfassen Ladefehler';
export const POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollEintragErfassen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the call, since the effect is registered on this type. If optPayload is omitted or
 * undefined it becomes null, and the effect passes that null on to the result.
 */
export class PostFunkprotokollEintragErfassenAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN;

  constructor(
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragErfassenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragErfassenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_ERFOLGREICH;

  /**
   * payload and optPayload are both unknown, so swapping them still compiles. Keep the order the
   * effect uses: payload, request, optPayload.
   */
  constructor(
    readonly payload: unknown,
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollEintragErfassenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollEintragRequest: FunkprotokollEintragRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no request, which leaves optPayload as the only link to a particular attempt.
 */
export class PostFunkprotokollEintragErfassenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_EINTRAG_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollEintragErfassenActions =
  | PostFunkprotokollEintragErfassenAction
  | PostFunkprotokollEintragErfassenErfolgreichAction
  | PostFunkprotokollEintragErfassenFehlerAction;
