// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Describes the loading of a logo in a requested size as store actions. The size is part of the
 * request's identity: start, success and failure all repeat veranstaltung_id, width and height, so
 * outcomes for two sizes of the same logo can be told apart. The success action brings no image
 * data, only the news that the request for that size went through.
 */
export const GET_VERANSTALTUNG_LOGO_SCALED = '[VeranstaltungenModul] GetVeranstaltungLogoScaled laden';
export const GET_VERANSTALTUNG_LOGO_SCALED_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungLogoScaled ausführen';
export const GET_VERANSTALTUNG_LOGO_SCALED_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungLogoScaled laden erfolgreich';
export const GET_VERANSTALTUNG_LOGO_SCALED_FEHLER = '[VeranstaltungenModul] GetVeranstaltungLogoScaled Ladefehler';
export const GET_VERANSTALTUNG_LOGO_SCALED_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungLogoScaled nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungLogoScaledAction {
  readonly type = GET_VERANSTALTUNG_LOGO_SCALED;

  /**
   * Width and height are both plain numbers side by side, so swapping them still compiles: ('7',
   * 200, 100) asks for width 200 and height 100.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungLogoScaledAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_LOGO_SCALED_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * No payload field exists here, so a reducer can note the success but can't take the image from
 * this action.
 */
export class GetVeranstaltungLogoScaledErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_LOGO_SCALED_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungLogoScaledFehlerAction {
  readonly type = GET_VERANSTALTUNG_LOGO_SCALED_FEHLER;

  /**
   * The error comes before the id and the size, which shifts every other argument one place
   * compared with the success action.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungLogoScaledNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_LOGO_SCALED_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungLogoScaledActions =
  | GetVeranstaltungLogoScaledAction
  | GetVeranstaltungLogoScaledErfolgreichAction
  | GetVeranstaltungLogoScaledFehlerAction;
