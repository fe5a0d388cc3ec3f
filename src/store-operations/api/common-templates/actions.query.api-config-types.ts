// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_API_CONFIG_TYPES = '[ApiModul] GetApiConfigTypes laden';
export const GET_API_CONFIG_TYPES_AUSFUEHREN = '[ApiModul] GetApiConfigTypes ausführen';
export const GET_API_CONFIG_TYPES_ERFOLGREICH = '[ApiModul] GetApiConfigTypes laden erfolgreich';
export const GET_API_CONFIG_TYPES_FEHLER = '[ApiModul] GetApiConfigTypes Ladefehler';
export const GET_API_CONFIG_TYPES_NICHT_AUSGEFUEHRT = '[ApiModul] GetApiConfigTypes nicht ausgeführt (evtl. Offline)';

export class GetApiConfigTypesAction {
  readonly type = GET_API_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetApiConfigTypesAusfuehrenAction {
  readonly type = GET_API_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetApiConfigTypesErfolgreichAction {
  readonly type = GET_API_CONFIG_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetApiConfigTypesFehlerAction {
  readonly type = GET_API_CONFIG_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetApiConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_API_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetApiConfigTypesActions =
  GetApiConfigTypesAction | GetApiConfigTypesErfolgreichAction | GetApiConfigTypesFehlerAction;
