// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Supplies the type strings and classes for the stages of PostVeranstaltungBeenden. Each action is
 * a small data holder: the constructor parameters become readonly fields, and type says which
 * stage it stands for. The input is the general VeranstaltungRequest, whose name is not tied to
 * this operation, so type and not the request is what identifies the call.
 */
export const POST_VERANSTALTUNG_BEENDEN = '[VeranstaltungenModul] PostVeranstaltungBeenden laden';
export const POST_VERANSTALTUNG_BEENDEN_AUSFUEHREN = '[VeranstaltungenModul] PostVeranstaltungBeenden ausführen';
export const POST_VERANSTALTUNG_BEENDEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungBeenden laden erfolgreich';
export const POST_VERANSTALTUNG_BEENDEN_FEHLER = '[VeranstaltungenModul] PostVeranstaltungBeenden Ladefehler';
export const POST_VERANSTALTUNG_BEENDEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungBeenden nicht ausgeführt (evtl. Offline)';

export class PostVeranstaltungBeendenAction {
  /**
   * The value comes from the constant, so reducers and effects should compare with that constant;
   * a changed label then reaches both sides at once.
   */
  readonly type = POST_VERANSTALTUNG_BEENDEN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungBeendenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_BEENDEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Signals success by its type alone; payload may be any value, including null or undefined, and
 * says nothing certain about the outcome.
 */
export class PostVeranstaltungBeendenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_BEENDEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungBeendenFehlerAction {
  readonly type = POST_VERANSTALTUNG_BEENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lacks the request, so a handler that needs to know which call was skipped has to receive that
 * through optPayload.
 */
export class PostVeranstaltungBeendenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_BEENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungBeendenActions =
  PostVeranstaltungBeendenAction | PostVeranstaltungBeendenErfolgreichAction | PostVeranstaltungBeendenFehlerAction;
