// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Store actions for requesting the mandant logo without a size. The effect answers
 * GetMandantLogoAction with a success action that signals completion only, or with a failure
 * action that carries the RequestError. The caller's optPayload is handed through in both cases.
 */
export const GET_MANDANT_LOGO = '[ApiModul] GetMandantLogo laden';
export const GET_MANDANT_LOGO_AUSFUEHREN = '[ApiModul] GetMandantLogo ausführen';
export const GET_MANDANT_LOGO_ERFOLGREICH = '[ApiModul] GetMandantLogo laden erfolgreich';
export const GET_MANDANT_LOGO_FEHLER = '[ApiModul] GetMandantLogo Ladefehler';
export const GET_MANDANT_LOGO_NICHT_AUSGEFUEHRT = '[ApiModul] GetMandantLogo nicht ausgeführt (evtl. Offline)';

export class GetMandantLogoAction {
  readonly type = GET_MANDANT_LOGO;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantLogoAusfuehrenAction {
  readonly type = GET_MANDANT_LOGO_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has the same fields as GetMandantLogoAction, so only the type literal tells the two apart.
 */
export class GetMandantLogoErfolgreichAction {
  readonly type = GET_MANDANT_LOGO_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantLogoFehlerAction {
  readonly type = GET_MANDANT_LOGO_FEHLER;

  /**
   * The error is required here, whereas the success action takes optPayload as its first argument.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_LOGO_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantLogoActions = GetMandantLogoAction | GetMandantLogoErfolgreichAction | GetMandantLogoFehlerAction;
