// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichUmbenennenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for renaming a Funktionsbereich. A caller dispatches
 * PostFunktionsbereichUmbenennenAction, and the effect for it sends the request and produces the
 * Erfolgreich or Fehler action. The request and optPayload travel through to either outcome, which
 * lets a reducer apply or discard the rename without looking elsewhere for its input.
 */
export const POST_FUNKTIONSBEREICH_UMBENENNEN = '[BenutzerverwaltungModul] PostFunktionsbereichUmbenennen laden';
export const POST_FUNKTIONSBEREICH_UMBENENNEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichUmbenennen ausführen';
export const POST_FUNKTIONSBEREICH_UMBENENNEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichUmbenennen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_UMBENENNEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichUmbenennen Ladefehler';
export const POST_FUNKTIONSBEREICH_UMBENENNEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichUmbenennen nicht ausgeführt (evtl. Offline)';

/**
 * Dispatching this action is what triggers the effect, because its type is the one passed to
 * storeOperation there.
 */
export class PostFunktionsbereichUmbenennenAction {
  readonly type = POST_FUNKTIONSBEREICH_UMBENENNEN;

  constructor(
    readonly funktionsbereichUmbenennenRequest: FunktionsbereichUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the starting action in its type string alone, so the two must be told apart by type
 * and not by shape.
 */
export class PostFunktionsbereichUmbenennenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_UMBENENNEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichUmbenennenRequest: FunktionsbereichUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is untyped, so the requested values are best read from
 * funktionsbereichUmbenennenRequest.
 */
export class PostFunktionsbereichUmbenennenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_UMBENENNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereichUmbenennenRequest: FunktionsbereichUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error comes first and the request second, the same argument order as in the success action.
 */
export class PostFunktionsbereichUmbenennenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_UMBENENNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichUmbenennenRequest: FunktionsbereichUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes optPayload as its single argument, unlike the other classes here, which also need the
 * request.
 */
export class PostFunktionsbereichUmbenennenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_UMBENENNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichUmbenennenActions =
  | PostFunktionsbereichUmbenennenAction
  | PostFunktionsbereichUmbenennenErfolgreichAction
  | PostFunktionsbereichUmbenennenFehlerAction;
