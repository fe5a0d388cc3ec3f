// Generated from api/qschecks.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Declares the action types and classes for loading the check constants. A start action triggers
 * the request in the matching effect, which answers with a success action holding a
 * ConstantTypeInfo or an error action holding a RequestError. The type strings are what reducers
 * and effects compare, so they must stay distinct across the store.
 */
export const GET_QS_CHECKS_CONSTANTS = '[QschecksModul] GetQsChecksConstants laden';
export const GET_QS_CHECKS_CONSTANTS_AUSFUEHREN = '[QschecksModul] GetQsChecksConstants ausführen';
export const GET_QS_CHECKS_CONSTANTS_ERFOLGREICH = '[QschecksModul] GetQsChecksConstants laden erfolgreich';
export const GET_QS_CHECKS_CONSTANTS_FEHLER = '[QschecksModul] GetQsChecksConstants Ladefehler';
export const GET_QS_CHECKS_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetQsChecksConstants nicht ausgeführt (evtl. Offline)';

export class GetQsChecksConstantsAction {
  readonly type = GET_QS_CHECKS_CONSTANTS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetQsChecksConstantsAusfuehrenAction {
  readonly type = GET_QS_CHECKS_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetQsChecksConstantsErfolgreichAction {
  readonly type = GET_QS_CHECKS_CONSTANTS_ERFOLGREICH;

  constructor(
    readonly payload: ConstantTypeInfo,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Uses the name payload for the error as well; check type first, since that decides whether
 * payload is data or a RequestError.
 */
export class GetQsChecksConstantsFehlerAction {
  readonly type = GET_QS_CHECKS_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetQsChecksConstantsNichtAusgefuehrtAction {
  readonly type = GET_QS_CHECKS_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetQsChecksConstantsActions =
  GetQsChecksConstantsAction | GetQsChecksConstantsErfolgreichAction | GetQsChecksConstantsFehlerAction;
