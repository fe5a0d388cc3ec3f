// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabeAntwortRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Shares the wording laden with the GET operations although the action submits a request body. Go
 * by the Post prefix, not by the verb, when reading a log of actions.
 */
export const POST_AUFGABE_KORRIGIEREN = '[QschecksModul] PostAufgabeKorrigieren laden';
export const POST_AUFGABE_KORRIGIEREN_AUSFUEHREN = '[QschecksModul] PostAufgabeKorrigieren ausführen';
export const POST_AUFGABE_KORRIGIEREN_ERFOLGREICH = '[QschecksModul] PostAufgabeKorrigieren laden erfolgreich';
export const POST_AUFGABE_KORRIGIEREN_FEHLER = '[QschecksModul] PostAufgabeKorrigieren Ladefehler';
export const POST_AUFGABE_KORRIGIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostAufgabeKorrigieren nicht ausgeführt (evtl. Offline)';

/**
 * Carries the whole request object; the effect hands the same reference to the service, so don't
 * mutate it after dispatch.
 */
export class PostAufgabeKorrigierenAction {
  readonly type = POST_AUFGABE_KORRIGIEREN;

  constructor(
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the load-style action above only in type; the reducer union leaves it out.
 */
export class PostAufgabeKorrigierenAusfuehrenAction {
  readonly type = POST_AUFGABE_KORRIGIEREN_AUSFUEHREN;

  constructor(
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the submitted answer next to the response, so a reducer can see what was corrected even
 * though payload is unknown.
 */
export class PostAufgabeKorrigierenErfolgreichAction {
  readonly type = POST_AUFGABE_KORRIGIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the rejected request, so the input is not lost and can be sent again.
 */
export class PostAufgabeKorrigierenFehlerAction {
  readonly type = POST_AUFGABE_KORRIGIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no request field. A sender that wants to recover the unsent correction must put it into
 * optPayload.
 */
export class PostAufgabeKorrigierenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_KORRIGIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeKorrigierenActions =
  PostAufgabeKorrigierenAction | PostAufgabeKorrigierenErfolgreichAction | PostAufgabeKorrigierenFehlerAction;
