// Generated from api/api.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the constants of the mandanten. The effect takes the start
 * action, queries the API and replies with a success action holding an array of ConstantTypeInfo
 * or with a failure action holding the error.
 */
export const GET_MANDANTEN_CONSTANTS = '[ApiModul] GetMandantenConstants laden';
export const GET_MANDANTEN_CONSTANTS_AUSFUEHREN = '[ApiModul] GetMandantenConstants ausführen';
export const GET_MANDANTEN_CONSTANTS_ERFOLGREICH = '[ApiModul] GetMandantenConstants laden erfolgreich';
export const GET_MANDANTEN_CONSTANTS_FEHLER = '[ApiModul] GetMandantenConstants Ladefehler';
export const GET_MANDANTEN_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantenConstants nicht ausgeführt (evtl. Offline)';

export class GetMandantenConstantsAction {
  readonly type = GET_MANDANTEN_CONSTANTS;

  /**
   * Optional context for the caller; the effect does not send it to the API but returns it in the
   * outcome action.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantenConstantsAusfuehrenAction {
  readonly type = GET_MANDANTEN_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantenConstantsErfolgreichAction {
  readonly type = GET_MANDANTEN_CONSTANTS_ERFOLGREICH;

  /**
   * An empty array is a valid result here, so test the type and not the length to see whether
   * loading succeeded.
   */
  constructor(
    readonly payload: ConstantTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantenConstantsFehlerAction {
  readonly type = GET_MANDANTEN_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantenConstantsNichtAusgefuehrtAction {
  readonly type = GET_MANDANTEN_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantenConstantsActions =
  GetMandantenConstantsAction | GetMandantenConstantsErfolgreichAction | GetMandantenConstantsFehlerAction;
