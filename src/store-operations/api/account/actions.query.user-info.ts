// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_USER_INFO = '[ApiModul] GetUserInfo laden';
export const GET_USER_INFO_AUSFUEHREN = '[ApiModul] GetUserInfo ausführen';
export const GET_USER_INFO_ERFOLGREICH = '[ApiModul] GetUserInfo laden erfolgreich';
export const GET_USER_INFO_FEHLER = '[ApiModul] GetUserInfo Ladefehler';
export const GET_USER_INFO_NICHT_AUSGEFUEHRT = '[ApiModul] GetUserInfo nicht ausgeführt (evtl. Offline)';

export class GetUserInfoAction {
  readonly type = GET_USER_INFO;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetUserInfoAusfuehrenAction {
  readonly type = GET_USER_INFO_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetUserInfoErfolgreichAction {
  readonly type = GET_USER_INFO_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetUserInfoFehlerAction {
  readonly type = GET_USER_INFO_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetUserInfoNichtAusgefuehrtAction {
  readonly type = GET_USER_INFO_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetUserInfoActions = GetUserInfoAction | GetUserInfoErfolgreichAction | GetUserInfoFehlerAction;
