// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichRollen } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for loading the roles of a Funktionsbereich. Loading starts
 * with an id, and the answer is either a typed FunktionsbereichRollen or a RequestError, each with
 * that id attached. The literal type on each class lets a reducer tell the cases apart and gives
 * it the right payload type in each.
 */
export const GET_FUNKTIONSBEREICH_ROLLEN = '[BenutzerverwaltungModul] GetFunktionsbereichRollen laden';
export const GET_FUNKTIONSBEREICH_ROLLEN_AUSFUEHREN = '[BenutzerverwaltungModul] GetFunktionsbereichRollen ausführen';
export const GET_FUNKTIONSBEREICH_ROLLEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereichRollen laden erfolgreich';
export const GET_FUNKTIONSBEREICH_ROLLEN_FEHLER = '[BenutzerverwaltungModul] GetFunktionsbereichRollen Ladefehler';
export const GET_FUNKTIONSBEREICH_ROLLEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereichRollen nicht ausgeführt (evtl. Offline)';

/**
 * Passing undefined for optPayload also yields null, so a consumer can test for null alone when
 * nothing was supplied.
 */
export class GetFunktionsbereichRollenAction {
  readonly type = GET_FUNKTIONSBEREICH_ROLLEN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichRollenAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_ROLLEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is typed, so a reducer can store it under funktionsbereich_id without a cast.
 */
export class GetFunktionsbereichRollenErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_ROLLEN_ERFOLGREICH;

  constructor(
    readonly payload: FunktionsbereichRollen,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichRollenFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_ROLLEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Since neither id nor error is included, a loading flag kept per id cannot be cleared from this
 * action unless optPayload names the id.
 */
export class GetFunktionsbereichRollenNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_ROLLEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichRollenActions =
  GetFunktionsbereichRollenAction | GetFunktionsbereichRollenErfolgreichAction | GetFunktionsbereichRollenFehlerAction;
