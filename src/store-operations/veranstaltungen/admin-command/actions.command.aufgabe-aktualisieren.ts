// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeModelRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for updating a task. The start action carries the AufgabeModelRequest to
 * send, while the success and error actions pair an outcome with that request. Reducers get a
 * union of these three, told apart by their literal type field. The execution and non-execution
 * actions stand outside it.
 */
export const POST_AUFGABE_AKTUALISIEREN = '[VeranstaltungenModul] PostAufgabeAktualisieren laden';
export const POST_AUFGABE_AKTUALISIEREN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeAktualisieren ausführen';
export const POST_AUFGABE_AKTUALISIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeAktualisieren laden erfolgreich';
export const POST_AUFGABE_AKTUALISIEREN_FEHLER = '[VeranstaltungenModul] PostAufgabeAktualisieren Ladefehler';
export const POST_AUFGABE_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeAktualisieren nicht ausgeführt (evtl. Offline)';

/**
 * The request is stored by reference, not cloned. A form model that is edited further should be
 * copied before it is passed in, or the dispatched action changes with it.
 */
export class PostAufgabeAktualisierenAction {
  readonly type = POST_AUFGABE_AKTUALISIEREN;

  constructor(
    readonly aufgabeModelRequest: AufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeAktualisierenAusfuehrenAction {
  readonly type = POST_AUFGABE_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly aufgabeModelRequest: AufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeAktualisierenErfolgreichAction {
  readonly type = POST_AUFGABE_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeModelRequest: AufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Payload is the error and aufgabeModelRequest the update that failed, so the entered values are
 * still at hand.
 */
export class PostAufgabeAktualisierenFehlerAction {
  readonly type = POST_AUFGABE_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeModelRequest: AufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeAktualisierenActions =
  PostAufgabeAktualisierenAction | PostAufgabeAktualisierenErfolgreichAction | PostAufgabeAktualisierenFehlerAction;
