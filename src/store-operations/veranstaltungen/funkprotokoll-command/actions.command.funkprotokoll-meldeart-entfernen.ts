// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollMeldeartRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for removing a Funkprotokoll-Meldeart through the ngrx store. The trigger holds a
 * FunkprotokollMeldeartRequest, not the DatenRequest that creating and updating take. The success
 * and failure actions repeat that request beside the response or the error, which lets a reducer
 * find the affected Meldeart without reading the untyped response. All classes fix their type from
 * the constants here, so matching and construction cannot drift apart.
 */
export const POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN = '[VeranstaltungenModul] PostFunkprotokollMeldeartEntfernen laden';
export const POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartEntfernen ausführen';
export const POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartEntfernen laden erfolgreich';
export const POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartEntfernen Ladefehler';
export const POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollMeldeartEntfernenAction {
  /**
   * The readonly literal type lets a switch over the union narrow to one class, which in turn
   * gives payload its right type: RequestError in the Fehler case, unknown in the Erfolgreich
   * case.
   */
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN;

  constructor(
    readonly funkprotokollMeldeartRequest: FunkprotokollMeldeartRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollMeldeartEntfernenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollMeldeartRequest: FunkprotokollMeldeartRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollMeldeartEntfernenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollMeldeartRequest: FunkprotokollMeldeartRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollMeldeartEntfernenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollMeldeartRequest: FunkprotokollMeldeartRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stands outside the union below, and has no request. Code that reacts to it has to match its
 * constant directly and can rely on optPayload alone.
 */
export class PostFunkprotokollMeldeartEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollMeldeartEntfernenActions =
  | PostFunkprotokollMeldeartEntfernenAction
  | PostFunkprotokollMeldeartEntfernenErfolgreichAction
  | PostFunkprotokollMeldeartEntfernenFehlerAction;
