// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the constants, a query that needs no input beyond an optional
 * optPayload. The start action leads, by way of the matching effect, to either the success or the
 * failure action. Reducers see these three through the union at the end.
 */
export const GET_DISPLAYSTEUERUNG_CONSTANTS = '[DisplaysteuerungModul] GetDisplaysteuerungConstants laden';
export const GET_DISPLAYSTEUERUNG_CONSTANTS_AUSFUEHREN =
  '[DisplaysteuerungModul] GetDisplaysteuerungConstants ausführen';
export const GET_DISPLAYSTEUERUNG_CONSTANTS_ERFOLGREICH =
  '[DisplaysteuerungModul] GetDisplaysteuerungConstants laden erfolgreich';
export const GET_DISPLAYSTEUERUNG_CONSTANTS_FEHLER = '[DisplaysteuerungModul] GetDisplaysteuerungConstants Ladefehler';
export const GET_DISPLAYSTEUERUNG_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetDisplaysteuerungConstants nicht ausgeführt (evtl. Offline)';

export class GetDisplaysteuerungConstantsAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONSTANTS;

  /**
   * Whatever is passed here reappears in the outcome action, which lets a caller recognise the
   * answer to its own request.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetDisplaysteuerungConstantsAusfuehrenAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetDisplaysteuerungConstantsErfolgreichAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONSTANTS_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungConstantsFehlerAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no error object, so a handler learns from the type alone that the request was not carried
 * out.
 */
export class GetDisplaysteuerungConstantsNichtAusgefuehrtAction {
  readonly type = GET_DISPLAYSTEUERUNG_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetDisplaysteuerungConstantsActions =
  | GetDisplaysteuerungConstantsAction
  | GetDisplaysteuerungConstantsErfolgreichAction
  | GetDisplaysteuerungConstantsFehlerAction;
