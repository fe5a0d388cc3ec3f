// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Store actions for loading the mandant logo as Base64 at a given width and height. The size
 * travels with the request action into the service call and is then copied into the success or
 * failure action, so an outcome can be matched to the size that was asked for. The optPayload
 * takes the same path.
 */
export const GET_MANDANT_LOGO_BASE64_SCALED = '[ApiModul] GetMandantLogoBase64Scaled laden';
export const GET_MANDANT_LOGO_BASE64_SCALED_AUSFUEHREN = '[ApiModul] GetMandantLogoBase64Scaled ausführen';
export const GET_MANDANT_LOGO_BASE64_SCALED_ERFOLGREICH = '[ApiModul] GetMandantLogoBase64Scaled laden erfolgreich';
export const GET_MANDANT_LOGO_BASE64_SCALED_FEHLER = '[ApiModul] GetMandantLogoBase64Scaled Ladefehler';
export const GET_MANDANT_LOGO_BASE64_SCALED_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantLogoBase64Scaled nicht ausgeführt (evtl. Offline)';

export class GetMandantLogoBase64ScaledAction {
  readonly type = GET_MANDANT_LOGO_BASE64_SCALED;

  /**
   * Width and height are both plain numbers, so swapping them compiles; no range is checked here.
   */
  constructor(
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoBase64ScaledAusfuehrenAction {
  readonly type = GET_MANDANT_LOGO_BASE64_SCALED_AUSFUEHREN;

  constructor(
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoBase64ScaledErfolgreichAction {
  readonly type = GET_MANDANT_LOGO_BASE64_SCALED_ERFOLGREICH;

  /**
   * The payload precedes the size. It is unknown, so its shape must be checked before use as image
   * data.
   */
  constructor(
    readonly payload: unknown,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoBase64ScaledFehlerAction {
  readonly type = GET_MANDANT_LOGO_BASE64_SCALED_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoBase64ScaledNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_LOGO_BASE64_SCALED_NICHT_AUSGEFUEHRT;

  /**
   * Keeps no width or height; a listener learns the size only if the sender put it into
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantLogoBase64ScaledActions =
  | GetMandantLogoBase64ScaledAction
  | GetMandantLogoBase64ScaledErfolgreichAction
  | GetMandantLogoBase64ScaledFehlerAction;
