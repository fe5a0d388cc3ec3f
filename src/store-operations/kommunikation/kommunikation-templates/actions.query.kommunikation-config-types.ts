// Generated from api/kommunikation.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query without parameters, from the load request to its success or
 * failure. Each class fixes its `type` to one of the constants, which lets a reducer narrow the
 * closing union by that field. The Ausfuehren and NichtAusgefuehrt actions have constants of their
 * own but are not members of the union.
 */
export const GET_KOMMUNIKATION_CONFIG_TYPES = '[KommunikationModul] GetKommunikationConfigTypes laden';
export const GET_KOMMUNIKATION_CONFIG_TYPES_AUSFUEHREN = '[KommunikationModul] GetKommunikationConfigTypes ausführen';
export const GET_KOMMUNIKATION_CONFIG_TYPES_ERFOLGREICH =
  '[KommunikationModul] GetKommunikationConfigTypes laden erfolgreich';
export const GET_KOMMUNIKATION_CONFIG_TYPES_FEHLER = '[KommunikationModul] GetKommunikationConfigTypes Ladefehler';
export const GET_KOMMUNIKATION_CONFIG_TYPES_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetKommunikationConfigTypes nicht ausgeführt (evtl. Offline)';

export class GetKommunikationConfigTypesAction {
  readonly type = GET_KOMMUNIKATION_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationConfigTypesAusfuehrenAction {
  readonly type = GET_KOMMUNIKATION_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationConfigTypesErfolgreichAction {
  readonly type = GET_KOMMUNIKATION_CONFIG_TYPES_ERFOLGREICH;

  /**
   * The payload is unknown, so its shape must be checked or asserted by whoever reads it.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationConfigTypesFehlerAction {
  readonly type = GET_KOMMUNIKATION_CONFIG_TYPES_FEHLER;

  /**
   * optPayload holds what the creator of this action passes in; it is not filled from the error.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_KOMMUNIKATION_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetKommunikationConfigTypesActions =
  | GetKommunikationConfigTypesAction
  | GetKommunikationConfigTypesErfolgreichAction
  | GetKommunikationConfigTypesFehlerAction;
