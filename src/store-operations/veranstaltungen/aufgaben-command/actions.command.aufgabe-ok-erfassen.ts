// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Provides the actions for recording a task as OK. Control runs from the start action through the
 * service call to either the success or the failure action, and both of those repeat the
 * AufgabeRequest and the caller's optPayload. Classes are told apart by the type string, not by
 * instanceof, so changing a constant changes what effects and reducers match.
 */
export const POST_AUFGABE_OK_ERFASSEN = '[VeranstaltungenModul] PostAufgabeOkErfassen laden';
export const POST_AUFGABE_OK_ERFASSEN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeOkErfassen ausführen';
export const POST_AUFGABE_OK_ERFASSEN_ERFOLGREICH = '[VeranstaltungenModul] PostAufgabeOkErfassen laden erfolgreich';
export const POST_AUFGABE_OK_ERFASSEN_FEHLER = '[VeranstaltungenModul] PostAufgabeOkErfassen Ladefehler';
export const POST_AUFGABE_OK_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeOkErfassen nicht ausgeführt (evtl. Offline)';

export class PostAufgabeOkErfassenAction {
  readonly type = POST_AUFGABE_OK_ERFASSEN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the union below, which means a reducer written against that union does not see this
 * stage.
 */
export class PostAufgabeOkErfassenAusfuehrenAction {
  readonly type = POST_AUFGABE_OK_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeOkErfassenErfolgreichAction {
  readonly type = POST_AUFGABE_OK_ERFASSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The failed request stays available beside the error, enough to build a new start action for
 * another attempt.
 */
export class PostAufgabeOkErfassenFehlerAction {
  readonly type = POST_AUFGABE_OK_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the failure action in that it has neither a RequestError nor the request.
 */
export class PostAufgabeOkErfassenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_OK_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeOkErfassenActions =
  PostAufgabeOkErfassenAction | PostAufgabeOkErfassenErfolgreichAction | PostAufgabeOkErfassenFehlerAction;
