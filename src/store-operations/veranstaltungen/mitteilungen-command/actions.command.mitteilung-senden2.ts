// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { MitteilungenSendenRequest2 } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for sending a Mitteilung through the Senden2 operation. The effect posts
 * the request from the start action and answers with success or failure, both of which repeat the
 * request and optPayload. The executing and not-executed actions are distinct types that a reducer
 * typed with the union below does not cover.
 */
export const POST_MITTEILUNG_SENDEN2 = '[VeranstaltungenModul] PostMitteilungSenden2 laden';
export const POST_MITTEILUNG_SENDEN2_AUSFUEHREN = '[VeranstaltungenModul] PostMitteilungSenden2 ausführen';
export const POST_MITTEILUNG_SENDEN2_ERFOLGREICH = '[VeranstaltungenModul] PostMitteilungSenden2 laden erfolgreich';
export const POST_MITTEILUNG_SENDEN2_FEHLER = '[VeranstaltungenModul] PostMitteilungSenden2 Ladefehler';
export const POST_MITTEILUNG_SENDEN2_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostMitteilungSenden2 nicht ausgeführt (evtl. Offline)';

export class PostMitteilungSenden2Action {
  readonly type = POST_MITTEILUNG_SENDEN2;

  constructor(
    readonly mitteilungenSendenRequest2: MitteilungenSendenRequest2,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Interchangeable with the start action in its fields, but not in its type, and the sending effect
 * is keyed to the start type.
 */
export class PostMitteilungSenden2AusfuehrenAction {
  readonly type = POST_MITTEILUNG_SENDEN2_AUSFUEHREN;

  constructor(
    readonly mitteilungenSendenRequest2: MitteilungenSendenRequest2,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungSenden2ErfolgreichAction {
  readonly type = POST_MITTEILUNG_SENDEN2_ERFOLGREICH;

  /**
   * Since payload is unknown, the typed request is the dependable source for what was sent.
   */
  constructor(
    readonly payload: unknown,
    readonly mitteilungenSendenRequest2: MitteilungenSendenRequest2,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungSenden2FehlerAction {
  readonly type = POST_MITTEILUNG_SENDEN2_FEHLER;

  /**
   * Retains the request, so the same message can be dispatched again after a failure without being
   * rebuilt.
   */
  constructor(
    readonly payload: RequestError,
    readonly mitteilungenSendenRequest2: MitteilungenSendenRequest2,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMitteilungSenden2NichtAusgefuehrtAction {
  readonly type = POST_MITTEILUNG_SENDEN2_NICHT_AUSGEFUEHRT;

  /**
   * Holds no copy of the message; unless optPayload contains it, it cannot be recovered from this
   * action.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMitteilungSenden2Actions =
  PostMitteilungSenden2Action | PostMitteilungSenden2ErfolgreichAction | PostMitteilungSenden2FehlerAction;
