// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Store actions for loading the mandant logo as Base64 without a size. The effect reacts to
 * GetMandantLogoBase64Action and reports back with a success action holding the response or a
 * failure action holding the error. Nothing but optPayload links an outcome to the request that
 * caused it.
 */
export const GET_MANDANT_LOGO_BASE64 = '[ApiModul] GetMandantLogoBase64 laden';
export const GET_MANDANT_LOGO_BASE64_AUSFUEHREN = '[ApiModul] GetMandantLogoBase64 ausführen';
export const GET_MANDANT_LOGO_BASE64_ERFOLGREICH = '[ApiModul] GetMandantLogoBase64 laden erfolgreich';
export const GET_MANDANT_LOGO_BASE64_FEHLER = '[ApiModul] GetMandantLogoBase64 Ladefehler';
export const GET_MANDANT_LOGO_BASE64_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantLogoBase64 nicht ausgeführt (evtl. Offline)';

export class GetMandantLogoBase64Action {
  /**
   * A readonly field initialised from a const keeps the literal string type; widening it to string
   * would stop the union from being narrowed by type.
   */
  readonly type = GET_MANDANT_LOGO_BASE64;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantLogoBase64AusfuehrenAction {
  readonly type = GET_MANDANT_LOGO_BASE64_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantLogoBase64ErfolgreichAction {
  readonly type = GET_MANDANT_LOGO_BASE64_ERFOLGREICH;

  /**
   * The response body is untyped here, so readers must narrow payload themselves.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoBase64FehlerAction {
  readonly type = GET_MANDANT_LOGO_BASE64_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantLogoBase64NichtAusgefuehrtAction {
  readonly type = GET_MANDANT_LOGO_BASE64_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantLogoBase64Actions =
  GetMandantLogoBase64Action | GetMandantLogoBase64ErfolgreichAction | GetMandantLogoBase64FehlerAction;
