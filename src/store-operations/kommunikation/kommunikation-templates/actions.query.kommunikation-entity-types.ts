// Generated from api/kommunikation.yaml by "npm run generate".

import type { EntityTypeInfo } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a parameterless query for a list of EntityTypeInfo entries. The load
 * action has only optPayload to offer, and the success and failure actions can take the same value
 * along, which lets the sender recognise its own request. The closing union names those three; a
 * handler for the Ausfuehren or NichtAusgefuehrt action has to use the class itself as its type.
 */
export const GET_KOMMUNIKATION_ENTITY_TYPES = '[KommunikationModul] GetKommunikationEntityTypes laden';
export const GET_KOMMUNIKATION_ENTITY_TYPES_AUSFUEHREN = '[KommunikationModul] GetKommunikationEntityTypes ausführen';
export const GET_KOMMUNIKATION_ENTITY_TYPES_ERFOLGREICH =
  '[KommunikationModul] GetKommunikationEntityTypes laden erfolgreich';
export const GET_KOMMUNIKATION_ENTITY_TYPES_FEHLER = '[KommunikationModul] GetKommunikationEntityTypes Ladefehler';
export const GET_KOMMUNIKATION_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetKommunikationEntityTypes nicht ausgeführt (evtl. Offline)';

export class GetKommunikationEntityTypesAction {
  readonly type = GET_KOMMUNIKATION_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationEntityTypesAusfuehrenAction {
  readonly type = GET_KOMMUNIKATION_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetKommunikationEntityTypesErfolgreichAction {
  readonly type = GET_KOMMUNIKATION_ENTITY_TYPES_ERFOLGREICH;

  /**
   * The entries come first and are required, so a success action cannot be built without a list.
   */
  constructor(
    readonly payload: EntityTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationEntityTypesFehlerAction {
  readonly type = GET_KOMMUNIKATION_ENTITY_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetKommunikationEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_KOMMUNIKATION_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  /**
   * Structurally this differs from the load action only in `type`.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetKommunikationEntityTypesActions =
  | GetKommunikationEntityTypesAction
  | GetKommunikationEntityTypesErfolgreichAction
  | GetKommunikationEntityTypesFehlerAction;
