// Generated from api/kommunikation.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query that loads a list of ConstantTypeInfo entries without any request
 * parameters. Loading, success and failure form the closing union, and `type` decides which of
 * them a reducer has in hand. The Ausfuehren and NichtAusgefuehrt actions are left out, so a
 * switch over the union has no case for them.
 */
export const GET_KOMMUNIKATION_CONSTANTS = '[KommunikationModul] GetKommunikationConstants laden';
export const GET_KOMMUNIKATION_CONSTANTS_AUSFUEHREN = '[KommunikationModul] GetKommunikationConstants ausführen';
export const GET_KOMMUNIKATION_CONSTANTS_ERFOLGREICH =
  '[KommunikationModul] GetKommunikationConstants laden erfolgreich';
export const GET_KOMMUNIKATION_CONSTANTS_FEHLER = '[KommunikationModul] GetKommunikationConstants Ladefehler';
export const GET_KOMMUNIKATION_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetKommunikationConstants nicht ausgeführt (evtl. Offline)';

export class GetKommunikationConstantsAction {
  readonly type = GET_KOMMUNIKATION_CONSTANTS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationConstantsAusfuehrenAction {
  readonly type = GET_KOMMUNIKATION_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationConstantsErfolgreichAction {
  readonly type = GET_KOMMUNIKATION_CONSTANTS_ERFOLGREICH;

  /**
   * The payload is the whole array, and an empty array still counts as success.
   */
  constructor(
    readonly payload: ConstantTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationConstantsFehlerAction {
  readonly type = GET_KOMMUNIKATION_CONSTANTS_FEHLER;

  /**
   * Here `payload` is a RequestError, not a list, so array methods are valid only after narrowing
   * to the success action.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationConstantsNichtAusgefuehrtAction {
  readonly type = GET_KOMMUNIKATION_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetKommunikationConstantsActions =
  GetKommunikationConstantsAction | GetKommunikationConstantsErfolgreichAction | GetKommunikationConstantsFehlerAction;
