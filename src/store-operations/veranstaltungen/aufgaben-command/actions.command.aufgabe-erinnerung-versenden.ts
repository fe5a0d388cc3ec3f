// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for one command, the post of an AufgabeRequest for an Erinnerung. The
 * start action carries the request, and an outcome action repeats that request behind its payload,
 * so a handler can tell which call it belongs to. Each class pins its type to one of these
 * constants, whose literal types let a switch on type narrow the union at the end.
 */
export const POST_AUFGABE_ERINNERUNG_VERSENDEN = '[VeranstaltungenModul] PostAufgabeErinnerungVersenden laden';
export const POST_AUFGABE_ERINNERUNG_VERSENDEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostAufgabeErinnerungVersenden ausführen';
export const POST_AUFGABE_ERINNERUNG_VERSENDEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeErinnerungVersenden laden erfolgreich';
export const POST_AUFGABE_ERINNERUNG_VERSENDEN_FEHLER =
  '[VeranstaltungenModul] PostAufgabeErinnerungVersenden Ladefehler';
export const POST_AUFGABE_ERINNERUNG_VERSENDEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeErinnerungVersenden nicht ausgeführt (evtl. Offline)';

export class PostAufgabeErinnerungVersendenAction {
  readonly type = POST_AUFGABE_ERINNERUNG_VERSENDEN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action and differs only in type. It is not in the union below,
 * so a reducer typed with that union cannot match it.
 */
export class PostAufgabeErinnerungVersendenAusfuehrenAction {
  readonly type = POST_AUFGABE_ERINNERUNG_VERSENDEN_AUSFUEHREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so a reader must narrow it before use.
 */
export class PostAufgabeErinnerungVersendenErfolgreichAction {
  readonly type = POST_AUFGABE_ERINNERUNG_VERSENDEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the error first and the request second, the same order as the success action.
 */
export class PostAufgabeErinnerungVersendenFehlerAction {
  readonly type = POST_AUFGABE_ERINNERUNG_VERSENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request; a handler that needs it must find it in optPayload.
 */
export class PostAufgabeErinnerungVersendenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_ERINNERUNG_VERSENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeErinnerungVersendenActions =
  | PostAufgabeErinnerungVersendenAction
  | PostAufgabeErinnerungVersendenErfolgreichAction
  | PostAufgabeErinnerungVersendenFehlerAction;
