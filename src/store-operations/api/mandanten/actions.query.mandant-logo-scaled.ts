// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Store actions for requesting the mandant logo at a given width and height. The request action
 * supplies both numbers to the service call, and the effect repeats them in whichever outcome
 * action it creates. Success reports only that the request completed for that size, while failure
 * also carries the RequestError.
 */
export const GET_MANDANT_LOGO_SCALED = '[ApiModul] GetMandantLogoScaled laden';
export const GET_MANDANT_LOGO_SCALED_AUSFUEHREN = '[ApiModul] GetMandantLogoScaled ausführen';
export const GET_MANDANT_LOGO_SCALED_ERFOLGREICH = '[ApiModul] GetMandantLogoScaled laden erfolgreich';
export const GET_MANDANT_LOGO_SCALED_FEHLER = '[ApiModul] GetMandantLogoScaled Ladefehler';
export const GET_MANDANT_LOGO_SCALED_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantLogoScaled nicht ausgeführt (evtl. Offline)';

export class GetMandantLogoScaledAction {
  readonly type = GET_MANDANT_LOGO_SCALED;

  constructor(
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoScaledAusfuehrenAction {
  readonly type = GET_MANDANT_LOGO_SCALED_AUSFUEHREN;

  constructor(
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoScaledErfolgreichAction {
  readonly type = GET_MANDANT_LOGO_SCALED_ERFOLGREICH;

  /**
   * Has no payload, so the arguments start with width. In the failure action the error comes first
   * and shifts the size by one position.
   */
  constructor(
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoScaledFehlerAction {
  readonly type = GET_MANDANT_LOGO_SCALED_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Outside GetMandantLogoScaledActions, and without the size the other actions of this operation
 * carry.
 */
export class GetMandantLogoScaledNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_LOGO_SCALED_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantLogoScaledActions =
  GetMandantLogoScaledAction | GetMandantLogoScaledErfolgreichAction | GetMandantLogoScaledFehlerAction;
