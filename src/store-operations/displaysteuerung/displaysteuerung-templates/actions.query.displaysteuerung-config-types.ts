// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the config types, a query without parameters. The start action
 * is picked up by the matching effect in the same folder, which answers with the success or
 * failure action and returns the caller's optPayload unchanged.
 */
export const GET_DISPLAYSTEUERUNG_CONFIG_TYPES = '[DisplaysteuerungModul] GetDisplaysteuerungConfigTypes laden';
export const GET_DISPLAYSTEUERUNG_CONFIG_TYPES_AUSFUEHREN =
  '[DisplaysteuerungModul] GetDisplaysteuerungConfigTypes ausführen';
export const GET_DISPLAYSTEUERUNG_CONFIG_TYPES_ERFOLGREICH =
  '[DisplaysteuerungModul] GetDisplaysteuerungConfigTypes laden erfolgreich';
export const GET_DISPLAYSTEUERUNG_CONFIG_TYPES_FEHLER =
  '[DisplaysteuerungModul] GetDisplaysteuerungConfigTypes Ladefehler';
export const GET_DISPLAYSTEUERUNG_CONFIG_TYPES_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetDisplaysteuerungConfigTypes nicht ausgeführt (evtl. Offline)';

export class GetDisplaysteuerungConfigTypesAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The effect for this operation does not react to this type; dispatching it alone does not start
 * that effect's request.
 */
export class GetDisplaysteuerungConfigTypesAusfuehrenAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetDisplaysteuerungConfigTypesErfolgreichAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONFIG_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungConfigTypesFehlerAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONFIG_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetDisplaysteuerungConfigTypesActions =
  | GetDisplaysteuerungConfigTypesAction
  | GetDisplaysteuerungConfigTypesErfolgreichAction
  | GetDisplaysteuerungConfigTypesFehlerAction;
