// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { EntityTypeInfo } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * Names the steps of the entity types query, from load to success, failure or not executed. The
 * classes below assign these constants to a readonly field, which keeps the literal type and lets
 * TypeScript narrow the union at the end by type.
 */
export const GET_EINLASSKONTROLLE_ENTITY_TYPES = '[EinlasskontrolleModul] GetEinlasskontrolleEntityTypes laden';
export const GET_EINLASSKONTROLLE_ENTITY_TYPES_AUSFUEHREN =
  '[EinlasskontrolleModul] GetEinlasskontrolleEntityTypes ausführen';
export const GET_EINLASSKONTROLLE_ENTITY_TYPES_ERFOLGREICH =
  '[EinlasskontrolleModul] GetEinlasskontrolleEntityTypes laden erfolgreich';
export const GET_EINLASSKONTROLLE_ENTITY_TYPES_FEHLER =
  '[EinlasskontrolleModul] GetEinlasskontrolleEntityTypes Ladefehler';
export const GET_EINLASSKONTROLLE_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetEinlasskontrolleEntityTypes nicht ausgeführt (evtl. Offline)';

/**
 * Starts the query. Leaving out optPayload, or passing undefined, stores null, so readers need to
 * test for null rather than undefined.
 */
export class GetEinlasskontrolleEntityTypesAction {
  readonly type = GET_EINLASSKONTROLLE_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Shares the trigger's shape but has its own type, and the effect for this query does not listen
 * for it.
 */
export class GetEinlasskontrolleEntityTypesAusfuehrenAction {
  readonly type = GET_EINLASSKONTROLLE_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Holds the loaded list; an empty array is still a success, distinct from the failure action.
 */
export class GetEinlasskontrolleEntityTypesErfolgreichAction {
  readonly type = GET_EINLASSKONTROLLE_ENTITY_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: EntityTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Brings the error together with the trigger's optPayload, so the caller can match the failure to
 * its request.
 */
export class GetEinlasskontrolleEntityTypesFehlerAction {
  readonly type = GET_EINLASSKONTROLLE_ENTITY_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Outside the reducer union, so handling it needs a separate listener on its type.
 */
export class GetEinlasskontrolleEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_EINLASSKONTROLLE_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEinlasskontrolleEntityTypesActions =
  | GetEinlasskontrolleEntityTypesAction
  | GetEinlasskontrolleEntityTypesErfolgreichAction
  | GetEinlasskontrolleEntityTypesFehlerAction;
