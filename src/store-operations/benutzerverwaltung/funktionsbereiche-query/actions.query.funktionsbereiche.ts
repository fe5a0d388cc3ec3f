// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Describes the life of a query without request parameters as store actions. The start action sets
 * off the matching effect, and its service call ends in either the success or the failure action,
 * with optPayload copied from the start action. The other two actions are kept out of the reducer
 * union.
 */
export const GET_FUNKTIONSBEREICHE = '[BenutzerverwaltungModul] GetFunktionsbereiche laden';
export const GET_FUNKTIONSBEREICHE_AUSFUEHREN = '[BenutzerverwaltungModul] GetFunktionsbereiche ausführen';
export const GET_FUNKTIONSBEREICHE_ERFOLGREICH = '[BenutzerverwaltungModul] GetFunktionsbereiche laden erfolgreich';
export const GET_FUNKTIONSBEREICHE_FEHLER = '[BenutzerverwaltungModul] GetFunktionsbereiche Ladefehler';
export const GET_FUNKTIONSBEREICHE_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereiche nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereicheAction {
  readonly type = GET_FUNKTIONSBEREICHE;

  /**
   * With no argument, optPayload is null: new GetFunktionsbereicheAction() yields the "laden" type
   * and a null context.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereicheAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICHE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereicheErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICHE_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error must come first; a value of type unknown, such as optPayload, does not compile in its
 * place.
 */
export class GetFunktionsbereicheFehlerAction {
  readonly type = GET_FUNKTIONSBEREICHE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereicheNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICHE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereicheActions =
  GetFunktionsbereicheAction | GetFunktionsbereicheErfolgreichAction | GetFunktionsbereicheFehlerAction;
