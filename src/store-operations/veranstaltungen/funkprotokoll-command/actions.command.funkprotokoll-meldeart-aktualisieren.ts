// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollMeldeartDatenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for updating a Funkprotokoll-Meldeart through the ngrx store. The trigger hands a
 * FunkprotokollMeldeartDatenRequest to the effect, which posts it and reports back with the
 * success or the failure action. Both results return the submitted data unchanged in the same
 * field name, beside whatever the server answered. Creating a Meldeart uses the same request type,
 * so the type string is what separates the two commands.
 */
export const POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAktualisieren laden';
export const POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAktualisieren ausführen';
export const POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAktualisieren laden erfolgreich';
export const POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAktualisieren Ladefehler';
export const POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollMeldeartAktualisierenAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN;

  constructor(
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Mirrors the trigger's fields under its own type. Dispatching it is not the same as dispatching
 * the trigger, whose type is the one the effect is registered on.
 */
export class PostFunkprotokollMeldeartAktualisierenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollMeldeartAktualisierenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_ERFOLGREICH;

  /**
   * Keep payload first and optPayload last. Both are unknown, so the compiler would accept them
   * the other way round and handlers would read the wrong value.
   */
  constructor(
    readonly payload: unknown,
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollMeldeartAktualisierenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lacks the submitted data; a handler that wants to restore a form needs it from optPayload or
 * from elsewhere in the state.
 */
export class PostFunkprotokollMeldeartAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollMeldeartAktualisierenActions =
  | PostFunkprotokollMeldeartAktualisierenAction
  | PostFunkprotokollMeldeartAktualisierenErfolgreichAction
  | PostFunkprotokollMeldeartAktualisierenFehlerAction;
