// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBildRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * The shared prefix and operation name do not separate the five constants; the ending does.
 * Changing a string changes what reducers and effects match on.
 */
export const POST_AUFGABE_BILD_ENTFERNEN = '[VeranstaltungenModul] PostAufgabeBildEntfernen laden';
export const POST_AUFGABE_BILD_ENTFERNEN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeBildEntfernen ausführen';
export const POST_AUFGABE_BILD_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeBildEntfernen laden erfolgreich';
export const POST_AUFGABE_BILD_ENTFERNEN_FEHLER = '[VeranstaltungenModul] PostAufgabeBildEntfernen Ladefehler';
export const POST_AUFGABE_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeBildEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the removal. The request type is also used for adding an image, so the action type alone
 * tells the two operations apart.
 */
export class PostAufgabeBildEntfernenAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN;

  /**
   * An omitted or undefined optPayload becomes null, so handlers need to test for null only.
   */
  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate type with the same data as the starting action; it is missing from the reducer union
 * below.
 */
export class PostAufgabeBildEntfernenAusfuehrenAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildEntfernenErfolgreichAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_ERFOLGREICH;

  /**
   * Keeps the request next to the response, so a reducer knows which image request was completed.
   */
  constructor(
    readonly payload: unknown,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports a failed request, together with the request itself, which allows a handler to offer a
 * retry.
 */
export class PostAufgabeBildEntfernenFehlerAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports that the command was not carried out, possibly for lack of a connection according to its
 * label. It has neither error nor request.
 */
export class PostAufgabeBildEntfernenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeBildEntfernenActions =
  PostAufgabeBildEntfernenAction | PostAufgabeBildEntfernenErfolgreichAction | PostAufgabeBildEntfernenFehlerAction;
