// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for sending the Erinnerung about an Aufgabe of a Veranstaltung. The
 * trigger holds a VeranstaltungRequest, the effect in
 * effects.command.veranstaltung-aufgabe-erinnerung-versenden posts it, and the success or failure
 * action returns it together with optPayload. The Eskalation command uses the same request type
 * and the same class layout, so the type string is what keeps the two operations apart, both for
 * the compiler and at run time.
 */
export const POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeErinnerungVersenden laden';
export const POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeErinnerungVersenden ausführen';
export const POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeErinnerungVersenden laden erfolgreich';
export const POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeErinnerungVersenden Ladefehler';
export const POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungAufgabeErinnerungVersenden nicht ausgeführt (evtl. Offline)';

/**
 * Dispatching this leads to a post call, although its type string ends in "laden"; dispatching it
 * twice asks for the sending twice.
 */
export class PostVeranstaltungAufgabeErinnerungVersendenAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the union below, so a switch over that union does not have to handle it to be
 * exhaustive.
 */
export class PostVeranstaltungAufgabeErinnerungVersendenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown and needs a check before use; the Veranstaltung concerned is found through
 * veranstaltungRequest instead.
 */
export class PostVeranstaltungAufgabeErinnerungVersendenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is a RequestError, so narrowing the union on type also gives a reducer a typed
 * error.
 */
export class PostVeranstaltungAufgabeErinnerungVersendenFehlerAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The sole data is optPayload, which is null unless the creator passes something, so the request
 * cannot be recovered from here by itself.
 */
export class PostVeranstaltungAufgabeErinnerungVersendenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_AUFGABE_ERINNERUNG_VERSENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungAufgabeErinnerungVersendenActions =
  | PostVeranstaltungAufgabeErinnerungVersendenAction
  | PostVeranstaltungAufgabeErinnerungVersendenErfolgreichAction
  | PostVeranstaltungAufgabeErinnerungVersendenFehlerAction;
