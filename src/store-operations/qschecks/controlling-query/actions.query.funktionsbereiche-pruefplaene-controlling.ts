// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Controlling counterpart of the admin operation for the same data name. The two need different
 * type strings, or an action meant for one would also match the other.
 */
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING =
  '[QschecksModul] GetFunktionsbereichePruefplaeneControlling laden';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_AUSFUEHREN =
  '[QschecksModul] GetFunktionsbereichePruefplaeneControlling ausführen';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_ERFOLGREICH =
  '[QschecksModul] GetFunktionsbereichePruefplaeneControlling laden erfolgreich';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_FEHLER =
  '[QschecksModul] GetFunktionsbereichePruefplaeneControlling Ladefehler';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetFunktionsbereichePruefplaeneControlling nicht ausgeführt (evtl. Offline)';

/**
 * Has no parameters besides optPayload, so a single argument is taken as optPayload and not as a
 * filter.
 */
export class GetFunktionsbereichePruefplaeneControllingAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has the same single field as the load action; only type separates them.
 */
export class GetFunktionsbereichePruefplaeneControllingAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Both fields are typed unknown, so the compiler will not notice if they are swapped. Pass the
 * response first: (data, 'x') gives payload data and optPayload 'x'.
 */
export class GetFunktionsbereichePruefplaeneControllingErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here the first field is a RequestError, so an arbitrary value in its place is rejected by the
 * compiler.
 */
export class GetFunktionsbereichePruefplaeneControllingFehlerAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Looks like the load action in its fields, but reports that the operation was not carried out.
 * The reducer union below leaves it out, along with the ausführen action.
 */
export class GetFunktionsbereichePruefplaeneControllingNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_CONTROLLING_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichePruefplaeneControllingActions =
  | GetFunktionsbereichePruefplaeneControllingAction
  | GetFunktionsbereichePruefplaeneControllingErfolgreichAction
  | GetFunktionsbereichePruefplaeneControllingFehlerAction;
