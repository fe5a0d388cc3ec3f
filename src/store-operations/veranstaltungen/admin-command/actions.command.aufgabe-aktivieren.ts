// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for activating a task. The start action carries an AufgabeRequest, and the
 * success and error actions have room for the same request beside their payload, so a handler can
 * tell which task was meant. Execution and non-execution have types of their own, which the union
 * for reducers leaves out.
 */
export const POST_AUFGABE_AKTIVIEREN = '[VeranstaltungenModul] PostAufgabeAktivieren laden';
export const POST_AUFGABE_AKTIVIEREN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeAktivieren ausführen';
export const POST_AUFGABE_AKTIVIEREN_ERFOLGREICH = '[VeranstaltungenModul] PostAufgabeAktivieren laden erfolgreich';
export const POST_AUFGABE_AKTIVIEREN_FEHLER = '[VeranstaltungenModul] PostAufgabeAktivieren Ladefehler';
export const POST_AUFGABE_AKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeAktivieren nicht ausgeführt (evtl. Offline)';

export class PostAufgabeAktivierenAction {
  readonly type = POST_AUFGABE_AKTIVIEREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeAktivierenAusfuehrenAction {
  readonly type = POST_AUFGABE_AKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Since payload is unknown, aufgabeRequest is the typed source for what was activated.
 */
export class PostAufgabeAktivierenErfolgreichAction {
  readonly type = POST_AUFGABE_AKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeAktivierenFehlerAction {
  readonly type = POST_AUFGABE_AKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes optPayload as its first argument, unlike the other classes here, where the request or
 * payload comes first.
 */
export class PostAufgabeAktivierenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_AKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeAktivierenActions =
  PostAufgabeAktivierenAction | PostAufgabeAktivierenErfolgreichAction | PostAufgabeAktivierenFehlerAction;
