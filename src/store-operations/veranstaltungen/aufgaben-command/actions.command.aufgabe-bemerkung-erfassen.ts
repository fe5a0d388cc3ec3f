// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBemerkungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * These strings are the identity of the actions: reducers and effects compare them at runtime, so
 * they must stay distinct across the whole store.
 */
export const POST_AUFGABE_BEMERKUNG_ERFASSEN = '[VeranstaltungenModul] PostAufgabeBemerkungErfassen laden';
export const POST_AUFGABE_BEMERKUNG_ERFASSEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostAufgabeBemerkungErfassen ausführen';
export const POST_AUFGABE_BEMERKUNG_ERFASSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeBemerkungErfassen laden erfolgreich';
export const POST_AUFGABE_BEMERKUNG_ERFASSEN_FEHLER = '[VeranstaltungenModul] PostAufgabeBemerkungErfassen Ladefehler';
export const POST_AUFGABE_BEMERKUNG_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeBemerkungErfassen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the operation. It holds the full request, so whoever handles the action needs no further
 * state.
 */
export class PostAufgabeBemerkungErfassenAction {
  readonly type = POST_AUFGABE_BEMERKUNG_ERFASSEN;

  constructor(
    readonly aufgabeBemerkungRequest: AufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the starting action and differs only in type. It is not part of the union
 * below, so reducers typed with that union do not handle it.
 */
export class PostAufgabeBemerkungErfassenAusfuehrenAction {
  readonly type = POST_AUFGABE_BEMERKUNG_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly aufgabeBemerkungRequest: AufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungErfassenErfolgreichAction {
  readonly type = POST_AUFGABE_BEMERKUNG_ERFASSEN_ERFOLGREICH;

  /**
   * The response is typed unknown and has to be narrowed before use. The original request is kept
   * beside it.
   */
  constructor(
    readonly payload: unknown,
    readonly aufgabeBemerkungRequest: AufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungErfassenFehlerAction {
  readonly type = POST_AUFGABE_BEMERKUNG_ERFASSEN_FEHLER;

  /**
   * payload holds a RequestError here but the response on success, so check type before reading
   * it.
   */
  constructor(
    readonly payload: RequestError,
    readonly aufgabeBemerkungRequest: AufgabeBemerkungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBemerkungErfassenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_BEMERKUNG_ERFASSEN_NICHT_AUSGEFUEHRT;

  /**
   * Carries no request, so a handler can identify the attempt only through optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeBemerkungErfassenActions =
  | PostAufgabeBemerkungErfassenAction
  | PostAufgabeBemerkungErfassenErfolgreichAction
  | PostAufgabeBemerkungErfassenFehlerAction;
