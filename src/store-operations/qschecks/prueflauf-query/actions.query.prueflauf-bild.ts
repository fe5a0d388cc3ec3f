// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Provides the actions for requesting an image of a run. Only prueflauf_id is required; bild_id,
 * width and height can be missing or null. Success is reported without image data, just with the
 * parameters of the request, and an error adds a RequestError. The reducer union leaves out the
 * execute and not-executed actions.
 */
export const GET_PRUEFLAUF_BILD = '[QschecksModul] GetPrueflaufBild laden';
export const GET_PRUEFLAUF_BILD_AUSFUEHREN = '[QschecksModul] GetPrueflaufBild ausführen';
export const GET_PRUEFLAUF_BILD_ERFOLGREICH = '[QschecksModul] GetPrueflaufBild laden erfolgreich';
export const GET_PRUEFLAUF_BILD_FEHLER = '[QschecksModul] GetPrueflaufBild Ladefehler';
export const GET_PRUEFLAUF_BILD_NICHT_AUSGEFUEHRT = '[QschecksModul] GetPrueflaufBild nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufBildAction {
  readonly type = GET_PRUEFLAUF_BILD;

  /**
   * An omitted bild_id, width or height stays undefined, whereas an omitted optPayload becomes
   * null.
   */
  constructor(
    readonly prueflauf_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBildAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_BILD_AUSFUEHREN;

  constructor(
    readonly prueflauf_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Two requests for the same image in different sizes can be told apart here by width and height.
 */
export class GetPrueflaufBildErfolgreichAction {
  readonly type = GET_PRUEFLAUF_BILD_ERFOLGREICH;

  constructor(
    readonly prueflauf_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBildFehlerAction {
  readonly type = GET_PRUEFLAUF_BILD_FEHLER;

  /**
   * The error is the first argument, so optPayload is sixth here and fifth in the load and success
   * actions.
   */
  constructor(
    readonly payload: RequestError,
    readonly prueflauf_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBildNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_BILD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufBildActions =
  GetPrueflaufBildAction | GetPrueflaufBildErfolgreichAction | GetPrueflaufBildFehlerAction;
