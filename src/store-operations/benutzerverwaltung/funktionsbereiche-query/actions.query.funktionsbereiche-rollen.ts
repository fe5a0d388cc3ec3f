// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Names the stages of a query without request parameters and gives each stage an action class. The
 * effect for this operation reacts to the start type and produces the success or failure action,
 * both of which repeat the optPayload of the start action. The union at the end covers just these
 * three, which are the ones a reducer is typed for.
 */
export const GET_FUNKTIONSBEREICHE_ROLLEN = '[BenutzerverwaltungModul] GetFunktionsbereicheRollen laden';
export const GET_FUNKTIONSBEREICHE_ROLLEN_AUSFUEHREN = '[BenutzerverwaltungModul] GetFunktionsbereicheRollen ausführen';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollen laden erfolgreich';
export const GET_FUNKTIONSBEREICHE_ROLLEN_FEHLER = '[BenutzerverwaltungModul] GetFunktionsbereicheRollen Ladefehler';
export const GET_FUNKTIONSBEREICHE_ROLLEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollen nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereicheRollenAction {
  /**
   * A readonly field set from a constant keeps the literal string type, which lets a switch on
   * type narrow the union to one class.
   */
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereicheRollenAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereicheRollenErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the RequestError, whereas in the success action it is the response; check type
 * before reading it.
 */
export class GetFunktionsbereicheRollenFehlerAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereicheRollenNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereicheRollenActions =
  | GetFunktionsbereicheRollenAction
  | GetFunktionsbereicheRollenErfolgreichAction
  | GetFunktionsbereicheRollenFehlerAction;
