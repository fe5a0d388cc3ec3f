// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Store actions for one parameterless read of the mandant info. The effect picks up
 * GetMandantInfoAction and turns the outcome into the Erfolgreich or the Fehler action, passing
 * optPayload through so the sender can recognise its own request. The differing type literals keep
 * these otherwise similar classes apart.
 */
export const GET_MANDANT_INFO = '[ApiModul] GetMandantInfo laden';
export const GET_MANDANT_INFO_AUSFUEHREN = '[ApiModul] GetMandantInfo ausführen';
export const GET_MANDANT_INFO_ERFOLGREICH = '[ApiModul] GetMandantInfo laden erfolgreich';
export const GET_MANDANT_INFO_FEHLER = '[ApiModul] GetMandantInfo Ladefehler';
export const GET_MANDANT_INFO_NICHT_AUSGEFUEHRT = '[ApiModul] GetMandantInfo nicht ausgeführt (evtl. Offline)';

export class GetMandantInfoAction {
  readonly type = GET_MANDANT_INFO;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantInfoAusfuehrenAction {
  readonly type = GET_MANDANT_INFO_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantInfoErfolgreichAction {
  readonly type = GET_MANDANT_INFO_ERFOLGREICH;

  /**
   * The result is typed unknown, so a consumer has to narrow or cast it before reading any field.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantInfoFehlerAction {
  readonly type = GET_MANDANT_INFO_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no error and is not part of GetMandantInfoActions.
 */
export class GetMandantInfoNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_INFO_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantInfoActions = GetMandantInfoAction | GetMandantInfoErfolgreichAction | GetMandantInfoFehlerAction;
