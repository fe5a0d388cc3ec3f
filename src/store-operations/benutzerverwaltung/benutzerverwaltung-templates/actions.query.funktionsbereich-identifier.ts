// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichIdentifier } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of the FunktionsbereichIdentifier query. Dispatching the trigger starts it;
 * the matching effect describes the request and wraps the response or the error in a result action
 * together with the trigger's optPayload. The type strings must not collide with those of other
 * operations, because matching is done on the string and not on the class.
 */
export const GET_FUNKTIONSBEREICH_IDENTIFIER = '[BenutzerverwaltungModul] GetFunktionsbereichIdentifier laden';
export const GET_FUNKTIONSBEREICH_IDENTIFIER_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetFunktionsbereichIdentifier ausführen';
export const GET_FUNKTIONSBEREICH_IDENTIFIER_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereichIdentifier laden erfolgreich';
export const GET_FUNKTIONSBEREICH_IDENTIFIER_FEHLER =
  '[BenutzerverwaltungModul] GetFunktionsbereichIdentifier Ladefehler';
export const GET_FUNKTIONSBEREICH_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereichIdentifier nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichIdentifierAction {
  readonly type = GET_FUNKTIONSBEREICH_IDENTIFIER;

  /**
   * optPayload is unknown, so code that reads it back from a result action has to narrow it first.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereichIdentifierAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Success and failure share the field name payload but not its type; narrowing on type selects
 * FunktionsbereichIdentifier here and RequestError in the Fehler action.
 */
export class GetFunktionsbereichIdentifierErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: FunktionsbereichIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichIdentifierFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its text gives being offline as a possible cause. With no payload, it cannot tell a reader more
 * than that the query did not run.
 */
export class GetFunktionsbereichIdentifierNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichIdentifierActions =
  | GetFunktionsbereichIdentifierAction
  | GetFunktionsbereichIdentifierErfolgreichAction
  | GetFunktionsbereichIdentifierFehlerAction;
