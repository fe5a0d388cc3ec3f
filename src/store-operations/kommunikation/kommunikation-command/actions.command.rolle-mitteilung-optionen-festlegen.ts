// Generated from api/kommunikation.yaml by "npm run generate".

import type { KommunikationRolleMitteilungOptionenRequest } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of one store command that sends a
 * KommunikationRolleMitteilungOptionenRequest. The load action carries the request to the effect,
 * which answers with a success or failure action holding the outcome, the same request and
 * optPayload. Each `type` is a constant with a literal type, so a switch on it narrows the reducer
 * union to one class. The Ausfuehren and NichtAusgefuehrt actions are not in that union.
 */
export const POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN =
  '[KommunikationModul] PostRolleMitteilungOptionenFestlegen laden';
export const POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_AUSFUEHREN =
  '[KommunikationModul] PostRolleMitteilungOptionenFestlegen ausführen';
export const POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_ERFOLGREICH =
  '[KommunikationModul] PostRolleMitteilungOptionenFestlegen laden erfolgreich';
export const POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_FEHLER =
  '[KommunikationModul] PostRolleMitteilungOptionenFestlegen Ladefehler';
export const POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] PostRolleMitteilungOptionenFestlegen nicht ausgeführt (evtl. Offline)';

export class PostRolleMitteilungOptionenFestlegenAction {
  readonly type = POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN;

  /**
   * The request is required and is both the body of the command and the context that the result
   * actions repeat.
   */
  constructor(
    readonly kommunikationRolleMitteilungOptionenRequest: KommunikationRolleMitteilungOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleMitteilungOptionenFestlegenAusfuehrenAction {
  readonly type = POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly kommunikationRolleMitteilungOptionenRequest: KommunikationRolleMitteilungOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleMitteilungOptionenFestlegenErfolgreichAction {
  readonly type = POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_ERFOLGREICH;

  /**
   * The response is unknown, so a reducer that needs the values that were sent can take them from
   * the request beside it.
   */
  constructor(
    readonly payload: unknown,
    readonly kommunikationRolleMitteilungOptionenRequest: KommunikationRolleMitteilungOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleMitteilungOptionenFestlegenFehlerAction {
  readonly type = POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_FEHLER;

  /**
   * Keeps the rejected request next to the error, so a handler can show or resend it without
   * having stored it earlier.
   */
  constructor(
    readonly payload: RequestError,
    readonly kommunikationRolleMitteilungOptionenRequest: KommunikationRolleMitteilungOptionenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleMitteilungOptionenFestlegenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_MITTEILUNG_OPTIONEN_FESTLEGEN_NICHT_AUSGEFUEHRT;

  /**
   * Has no request field; whoever needs to know which command was skipped must have put that into
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleMitteilungOptionenFestlegenActions =
  | PostRolleMitteilungOptionenFestlegenAction
  | PostRolleMitteilungOptionenFestlegenErfolgreichAction
  | PostRolleMitteilungOptionenFestlegenFehlerAction;
