// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichAnlegenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command that creates a Funktionsbereich. The trigger holds the
 * FunktionsbereichAnlegenRequest, and both outcome actions hand it back with the response or the
 * error, so the submitted values are still at hand after the call ends.
 */
export const POST_FUNKTIONSBEREICH_ANLEGEN = '[BenutzerverwaltungModul] PostFunktionsbereichAnlegen laden';
export const POST_FUNKTIONSBEREICH_ANLEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichAnlegen ausführen';
export const POST_FUNKTIONSBEREICH_ANLEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichAnlegen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_ANLEGEN_FEHLER = '[BenutzerverwaltungModul] PostFunktionsbereichAnlegen Ladefehler';
export const POST_FUNKTIONSBEREICH_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichAnlegen nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichAnlegenAction {
  readonly type = POST_FUNKTIONSBEREICH_ANLEGEN;

  /**
   * Omitting the request is a compile error, while omitting optPayload stores null.
   */
  constructor(
    readonly funktionsbereichAnlegenRequest: FunktionsbereichAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAnlegenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichAnlegenRequest: FunktionsbereichAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAnlegenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_ANLEGEN_ERFOLGREICH;

  /**
   * The response is typed unknown, so code that wants data about the new entry can rely on the
   * typed request but has to narrow payload.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichAnlegenRequest: FunktionsbereichAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAnlegenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_ANLEGEN_FEHLER;

  /**
   * Keeping the request beside the error allows a handler to dispatch the same creation again from
   * this action alone.
   */
  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichAnlegenRequest: FunktionsbereichAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the Fehler action, this one has no request to repeat; only optPayload survives.
 */
export class PostFunktionsbereichAnlegenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_ANLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichAnlegenActions =
  | PostFunktionsbereichAnlegenAction
  | PostFunktionsbereichAnlegenErfolgreichAction
  | PostFunktionsbereichAnlegenFehlerAction;
