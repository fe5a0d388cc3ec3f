// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNGEN_CONFIG_TYPES = '[VeranstaltungenModul] GetVeranstaltungenConfigTypes laden';
export const GET_VERANSTALTUNGEN_CONFIG_TYPES_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungenConfigTypes ausführen';
export const GET_VERANSTALTUNGEN_CONFIG_TYPES_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenConfigTypes laden erfolgreich';
export const GET_VERANSTALTUNGEN_CONFIG_TYPES_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungenConfigTypes Ladefehler';
export const GET_VERANSTALTUNGEN_CONFIG_TYPES_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenConfigTypes nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenConfigTypesAction {
  readonly type = GET_VERANSTALTUNGEN_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenConfigTypesAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenConfigTypesErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_CONFIG_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenConfigTypesFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_CONFIG_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenConfigTypesActions =
  | GetVeranstaltungenConfigTypesAction
  | GetVeranstaltungenConfigTypesErfolgreichAction
  | GetVeranstaltungenConfigTypesFehlerAction;
