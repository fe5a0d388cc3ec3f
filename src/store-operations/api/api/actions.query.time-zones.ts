// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_TIME_ZONES = '[ApiModul] GetTimeZones laden';
export const GET_TIME_ZONES_AUSFUEHREN = '[ApiModul] GetTimeZones ausführen';
export const GET_TIME_ZONES_ERFOLGREICH = '[ApiModul] GetTimeZones laden erfolgreich';
export const GET_TIME_ZONES_FEHLER = '[ApiModul] GetTimeZones Ladefehler';
export const GET_TIME_ZONES_NICHT_AUSGEFUEHRT = '[ApiModul] GetTimeZones nicht ausgeführt (evtl. Offline)';

export class GetTimeZonesAction {
  readonly type = GET_TIME_ZONES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTimeZonesAusfuehrenAction {
  readonly type = GET_TIME_ZONES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTimeZonesErfolgreichAction {
  readonly type = GET_TIME_ZONES_ERFOLGREICH;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetTimeZonesFehlerAction {
  readonly type = GET_TIME_ZONES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetTimeZonesNichtAusgefuehrtAction {
  readonly type = GET_TIME_ZONES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetTimeZonesActions = GetTimeZonesAction | GetTimeZonesErfolgreichAction | GetTimeZonesFehlerAction;
