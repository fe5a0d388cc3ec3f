// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_IDENTITY_CLAIMS = '[ApiModul] GetIdentityClaims laden';
export const GET_IDENTITY_CLAIMS_AUSFUEHREN = '[ApiModul] GetIdentityClaims ausführen';
export const GET_IDENTITY_CLAIMS_ERFOLGREICH = '[ApiModul] GetIdentityClaims laden erfolgreich';
export const GET_IDENTITY_CLAIMS_FEHLER = '[ApiModul] GetIdentityClaims Ladefehler';
export const GET_IDENTITY_CLAIMS_NICHT_AUSGEFUEHRT = '[ApiModul] GetIdentityClaims nicht ausgeführt (evtl. Offline)';

export class GetIdentityClaimsAction {
  readonly type = GET_IDENTITY_CLAIMS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIdentityClaimsAusfuehrenAction {
  readonly type = GET_IDENTITY_CLAIMS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIdentityClaimsErfolgreichAction {
  readonly type = GET_IDENTITY_CLAIMS_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIdentityClaimsFehlerAction {
  readonly type = GET_IDENTITY_CLAIMS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIdentityClaimsNichtAusgefuehrtAction {
  readonly type = GET_IDENTITY_CLAIMS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIdentityClaimsActions =
  GetIdentityClaimsAction | GetIdentityClaimsErfolgreichAction | GetIdentityClaimsFehlerAction;
