// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for deleting a Funktionsbereich. The effect for this
 * operation listens for POST_FUNKTIONSBEREICH_LOESCHEN and answers with the Erfolgreich or Fehler
 * action, each repeating the request it was built from. The exported union covers the start and
 * these two outcomes; the Ausfuehren and NichtAusgefuehrt actions stand outside it.
 */
export const POST_FUNKTIONSBEREICH_LOESCHEN = '[BenutzerverwaltungModul] PostFunktionsbereichLoeschen laden';
export const POST_FUNKTIONSBEREICH_LOESCHEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichLoeschen ausführen';
export const POST_FUNKTIONSBEREICH_LOESCHEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichLoeschen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_LOESCHEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichLoeschen Ladefehler';
export const POST_FUNKTIONSBEREICH_LOESCHEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichLoeschen nicht ausgeführt (evtl. Offline)';

/**
 * An omitted optPayload becomes null, and the effect hands that null on to the outcome action
 * unchanged.
 */
export class PostFunktionsbereichLoeschenAction {
  readonly type = POST_FUNKTIONSBEREICH_LOESCHEN;

  constructor(
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichLoeschenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_LOESCHEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Since payload is unknown, the typed way to learn which Funktionsbereich was deleted is the
 * repeated funktionsbereichRequest.
 */
export class PostFunktionsbereichLoeschenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_LOESCHEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the failed request next to the error, so a handler can dispatch the same deletion again
 * from this action alone.
 */
export class PostFunktionsbereichLoeschenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_LOESCHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer typed with the union below has no case for this action.
 */
export class PostFunktionsbereichLoeschenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_LOESCHEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichLoeschenActions =
  | PostFunktionsbereichLoeschenAction
  | PostFunktionsbereichLoeschenErfolgreichAction
  | PostFunktionsbereichLoeschenFehlerAction;
