// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabenBenutzerIdsRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for removing user permissions from tasks. The start action carries an
 * AufgabenBenutzerIdsRequest; success and error actions put a payload in front of that same
 * request. A reducer can use the request to update its entries after a success, as the payload is
 * untyped. The type strings share one prefix and differ in their ending, so compare them whole.
 */
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenEntfernen laden';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenEntfernen ausführen';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenEntfernen laden erfolgreich';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenEntfernen Ladefehler';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenEntfernen nicht ausgeführt (evtl. Offline)';

export class PostAufgabenBenutzerBerechtigungenEntfernenAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN;

  constructor(
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Matches the start action field for field; the type is the one difference, so code must tell them
 * apart by type and not by shape.
 */
export class PostAufgabenBenutzerBerechtigungenEntfernenAusfuehrenAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabenBenutzerBerechtigungenEntfernenErfolgreichAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The constructor expects the error first, then the request. With optPayload omitted, the field is
 * null and not undefined.
 */
export class PostAufgabenBenutzerBerechtigungenEntfernenFehlerAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps no ids, so a handler cannot tell from this action which users or tasks were meant unless
 * the sender put that into optPayload.
 */
export class PostAufgabenBenutzerBerechtigungenEntfernenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabenBenutzerBerechtigungenEntfernenActions =
  | PostAufgabenBenutzerBerechtigungenEntfernenAction
  | PostAufgabenBenutzerBerechtigungenEntfernenErfolgreichAction
  | PostAufgabenBenutzerBerechtigungenEntfernenFehlerAction;
