// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollMeldeartDatenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Messages for creating a Funkprotokoll-Meldeart through the ngrx store. The trigger carries the
 * data to submit; the success and failure actions carry the same data again together with the
 * response or the error. optPayload runs alongside as a free value of the caller's choosing. The
 * request type is shared with the update command, so handlers tell the two apart by the type
 * string.
 */
export const POST_FUNKPROTOKOLL_MELDEART_ANLEGEN = '[VeranstaltungenModul] PostFunkprotokollMeldeartAnlegen laden';
export const POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAnlegen ausführen';
export const POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAnlegen laden erfolgreich';
export const POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_FEHLER =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAnlegen Ladefehler';
export const POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunkprotokollMeldeartAnlegen nicht ausgeführt (evtl. Offline)';

export class PostFunkprotokollMeldeartAnlegenAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ANLEGEN;

  constructor(
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same constructor as the trigger, but a separate type, and absent from the union at the end. A
 * reducer typed with that union therefore hears of the trigger and not of this message.
 */
export class PostFunkprotokollMeldeartAnlegenAusfuehrenAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunkprotokollMeldeartAnlegenErfolgreichAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The submitted data stays available after a failure, so input can be kept or sent again without
 * being stored separately.
 */
export class PostFunkprotokollMeldeartAnlegenFehlerAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funkprotokollMeldeartDatenRequest: FunkprotokollMeldeartDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from a failure in having neither error nor submitted data. optPayload is null unless the
 * creator passes something.
 */
export class PostFunkprotokollMeldeartAnlegenNichtAusgefuehrtAction {
  readonly type = POST_FUNKPROTOKOLL_MELDEART_ANLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunkprotokollMeldeartAnlegenActions =
  | PostFunkprotokollMeldeartAnlegenAction
  | PostFunkprotokollMeldeartAnlegenErfolgreichAction
  | PostFunkprotokollMeldeartAnlegenFehlerAction;
