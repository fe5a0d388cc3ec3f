// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the incident config types, from the trigger to the outcome. The
 * matching effect reacts to the load action and creates the success or error action from the
 * response, keeping the trigger's optPayload. The exported union is limited to those three, which
 * share the type field as discriminant.
 */
export const GET_INCIDENTS_CONFIG_TYPES = '[IncidentsModul] GetIncidentsConfigTypes laden';
export const GET_INCIDENTS_CONFIG_TYPES_AUSFUEHREN = '[IncidentsModul] GetIncidentsConfigTypes ausführen';
export const GET_INCIDENTS_CONFIG_TYPES_ERFOLGREICH = '[IncidentsModul] GetIncidentsConfigTypes laden erfolgreich';
export const GET_INCIDENTS_CONFIG_TYPES_FEHLER = '[IncidentsModul] GetIncidentsConfigTypes Ladefehler';
export const GET_INCIDENTS_CONFIG_TYPES_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsConfigTypes nicht ausgeführt (evtl. Offline)';

export class GetIncidentsConfigTypesAction {
  readonly type = GET_INCIDENTS_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsConfigTypesAusfuehrenAction {
  readonly type = GET_INCIDENTS_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsConfigTypesErfolgreichAction {
  readonly type = GET_INCIDENTS_CONFIG_TYPES_ERFOLGREICH;

  /**
   * payload is unknown because no response type is declared for this query. A reducer has to check
   * or cast it before use, and the compiler will not notice if the shape of the response changes.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsConfigTypesFehlerAction {
  readonly type = GET_INCIDENTS_CONFIG_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsConfigTypesActions =
  GetIncidentsConfigTypesAction | GetIncidentsConfigTypesErfolgreichAction | GetIncidentsConfigTypesFehlerAction;
