// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { EntityTypeInfo } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of the entity-types query. The trigger carries no request parameters, only
 * an optional optPayload that the matching effect copies into the success or failure action.
 * Reducers tell the actions apart by their type string.
 */
export const GET_ENTITY_TYPES = '[BenutzerverwaltungModul] GetEntityTypes laden';
export const GET_ENTITY_TYPES_AUSFUEHREN = '[BenutzerverwaltungModul] GetEntityTypes ausführen';
export const GET_ENTITY_TYPES_ERFOLGREICH = '[BenutzerverwaltungModul] GetEntityTypes laden erfolgreich';
export const GET_ENTITY_TYPES_FEHLER = '[BenutzerverwaltungModul] GetEntityTypes Ladefehler';
export const GET_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetEntityTypes nicht ausgeführt (evtl. Offline)';

export class GetEntityTypesAction {
  readonly type = GET_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Separate from the trigger although the fields match: the effect is registered for
 * GET_ENTITY_TYPES, so dispatching this action does not match that type.
 */
export class GetEntityTypesAusfuehrenAction {
  readonly type = GET_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetEntityTypesErfolgreichAction {
  readonly type = GET_ENTITY_TYPES_ERFOLGREICH;

  /**
   * payload is typed as a single EntityTypeInfo, not as an array of them.
   */
  constructor(
    readonly payload: EntityTypeInfo,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEntityTypesFehlerAction {
  readonly type = GET_ENTITY_TYPES_FEHLER;

  /**
   * The error is stored in the action as received, so reducers can read its details from payload.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEntityTypesActions = GetEntityTypesAction | GetEntityTypesErfolgreichAction | GetEntityTypesFehlerAction;
