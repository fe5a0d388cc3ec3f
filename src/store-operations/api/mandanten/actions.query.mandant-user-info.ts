// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Store actions for loading the user info of a mandant. GetMandantUserInfoAction takes no request
 * parameters; the effect sends the call and wraps the result or the error in the matching outcome
 * action, together with the original optPayload. A reducer can switch on type and gets the right
 * payload type in each branch.
 */
export const GET_MANDANT_USER_INFO = '[ApiModul] GetMandantUserInfo laden';
export const GET_MANDANT_USER_INFO_AUSFUEHREN = '[ApiModul] GetMandantUserInfo ausführen';
export const GET_MANDANT_USER_INFO_ERFOLGREICH = '[ApiModul] GetMandantUserInfo laden erfolgreich';
export const GET_MANDANT_USER_INFO_FEHLER = '[ApiModul] GetMandantUserInfo Ladefehler';
export const GET_MANDANT_USER_INFO_NICHT_AUSGEFUEHRT = '[ApiModul] GetMandantUserInfo nicht ausgeführt (evtl. Offline)';

export class GetMandantUserInfoAction {
  readonly type = GET_MANDANT_USER_INFO;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantUserInfoAusfuehrenAction {
  readonly type = GET_MANDANT_USER_INFO_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantUserInfoErfolgreichAction {
  readonly type = GET_MANDANT_USER_INFO_ERFOLGREICH;

  /**
   * The payload is unknown, in contrast to the failure action, whose payload is a typed
   * RequestError.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantUserInfoFehlerAction {
  readonly type = GET_MANDANT_USER_INFO_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not in GetMandantUserInfoActions, so code typed with that union does not handle it.
 */
export class GetMandantUserInfoNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_USER_INFO_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantUserInfoActions =
  GetMandantUserInfoAction | GetMandantUserInfoErfolgreichAction | GetMandantUserInfoFehlerAction;
