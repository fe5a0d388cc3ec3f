// Generated from api/incidents.yaml by "npm run generate".

import type { EntityTypeInfo } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the EntityTypeInfo list. Dispatching the load action sets off
 * the matching effect, which calls the service and turns the response into a success action or the
 * failure into an error action. Both outcomes repeat the optPayload of the load action, which is
 * how a caller can link an answer to its request.
 */
export const GET_INCIDENTS_ENTITY_TYPES = '[IncidentsModul] GetIncidentsEntityTypes laden';
export const GET_INCIDENTS_ENTITY_TYPES_AUSFUEHREN = '[IncidentsModul] GetIncidentsEntityTypes ausführen';
export const GET_INCIDENTS_ENTITY_TYPES_ERFOLGREICH = '[IncidentsModul] GetIncidentsEntityTypes laden erfolgreich';
export const GET_INCIDENTS_ENTITY_TYPES_FEHLER = '[IncidentsModul] GetIncidentsEntityTypes Ladefehler';
export const GET_INCIDENTS_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsEntityTypes nicht ausgeführt (evtl. Offline)';

export class GetIncidentsEntityTypesAction {
  readonly type = GET_INCIDENTS_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsEntityTypesAusfuehrenAction {
  readonly type = GET_INCIDENTS_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The list is held by reference and readonly protects only the field, so a reducer that changes
 * entries should build a new array rather than edit this one.
 */
export class GetIncidentsEntityTypesErfolgreichAction {
  readonly type = GET_INCIDENTS_ENTITY_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: EntityTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no list, so a reducer decides for itself whether entries loaded earlier stay in the
 * state.
 */
export class GetIncidentsEntityTypesFehlerAction {
  readonly type = GET_INCIDENTS_ENTITY_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsEntityTypesActions =
  GetIncidentsEntityTypesAction | GetIncidentsEntityTypesErfolgreichAction | GetIncidentsEntityTypesFehlerAction;
