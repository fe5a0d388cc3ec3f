// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_HOME_TIME_ZONE = '[ApiModul] GetHomeTimeZone laden';
export const GET_HOME_TIME_ZONE_AUSFUEHREN = '[ApiModul] GetHomeTimeZone ausführen';
export const GET_HOME_TIME_ZONE_ERFOLGREICH = '[ApiModul] GetHomeTimeZone laden erfolgreich';
export const GET_HOME_TIME_ZONE_FEHLER = '[ApiModul] GetHomeTimeZone Ladefehler';
export const GET_HOME_TIME_ZONE_NICHT_AUSGEFUEHRT = '[ApiModul] GetHomeTimeZone nicht ausgeführt (evtl. Offline)';

export class GetHomeTimeZoneAction {
  readonly type = GET_HOME_TIME_ZONE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetHomeTimeZoneAusfuehrenAction {
  readonly type = GET_HOME_TIME_ZONE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetHomeTimeZoneErfolgreichAction {
  readonly type = GET_HOME_TIME_ZONE_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetHomeTimeZoneFehlerAction {
  readonly type = GET_HOME_TIME_ZONE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetHomeTimeZoneNichtAusgefuehrtAction {
  readonly type = GET_HOME_TIME_ZONE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetHomeTimeZoneActions =
  GetHomeTimeZoneAction | GetHomeTimeZoneErfolgreichAction | GetHomeTimeZoneFehlerAction;
