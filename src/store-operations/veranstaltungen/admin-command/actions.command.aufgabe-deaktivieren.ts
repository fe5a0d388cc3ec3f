// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for deactivating a task. They take the same AufgabeRequest type as the
 * activation messages, so the type string is what tells the two operations apart. Start, success
 * and error actions form the union for reducers; the success and error actions keep the request
 * beside their payload.
 */
export const POST_AUFGABE_DEAKTIVIEREN = '[VeranstaltungenModul] PostAufgabeDeaktivieren laden';
export const POST_AUFGABE_DEAKTIVIEREN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeDeaktivieren ausführen';
export const POST_AUFGABE_DEAKTIVIEREN_ERFOLGREICH = '[VeranstaltungenModul] PostAufgabeDeaktivieren laden erfolgreich';
export const POST_AUFGABE_DEAKTIVIEREN_FEHLER = '[VeranstaltungenModul] PostAufgabeDeaktivieren Ladefehler';
export const POST_AUFGABE_DEAKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeDeaktivieren nicht ausgeführt (evtl. Offline)';

export class PostAufgabeDeaktivierenAction {
  readonly type = POST_AUFGABE_DEAKTIVIEREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeDeaktivierenAusfuehrenAction {
  readonly type = POST_AUFGABE_DEAKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The unknown payload has to be narrowed before use, whereas aufgabeRequest is typed and names the
 * task concerned.
 */
export class PostAufgabeDeaktivierenErfolgreichAction {
  readonly type = POST_AUFGABE_DEAKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeDeaktivierenFehlerAction {
  readonly type = POST_AUFGABE_DEAKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Means the operation was not executed, possibly for being offline, which is distinct from a
 * request that ran and failed.
 */
export class PostAufgabeDeaktivierenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_DEAKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeDeaktivierenActions =
  PostAufgabeDeaktivierenAction | PostAufgabeDeaktivierenErfolgreichAction | PostAufgabeDeaktivierenFehlerAction;
