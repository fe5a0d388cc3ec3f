// Generated from api/qschecks.yaml by "npm run generate".

import type { EntityTypeInfo } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Declares the action types and classes for loading the entity types of the checks. The matching
 * effect reacts to the start action and creates either the success or the error action, passing
 * optPayload along unchanged. Because every type field is a readonly literal, comparing it narrows
 * the union at the end to a single class.
 */
export const GET_QS_CHECKS_ENTITY_TYPES = '[QschecksModul] GetQsChecksEntityTypes laden';
export const GET_QS_CHECKS_ENTITY_TYPES_AUSFUEHREN = '[QschecksModul] GetQsChecksEntityTypes ausführen';
export const GET_QS_CHECKS_ENTITY_TYPES_ERFOLGREICH = '[QschecksModul] GetQsChecksEntityTypes laden erfolgreich';
export const GET_QS_CHECKS_ENTITY_TYPES_FEHLER = '[QschecksModul] GetQsChecksEntityTypes Ladefehler';
export const GET_QS_CHECKS_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetQsChecksEntityTypes nicht ausgeführt (evtl. Offline)';

export class GetQsChecksEntityTypesAction {
  readonly type = GET_QS_CHECKS_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetQsChecksEntityTypesAusfuehrenAction {
  readonly type = GET_QS_CHECKS_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The payload is one EntityTypeInfo object, not an array, and comes before optPayload because a
 * required parameter has to precede the one with a default.
 */
export class GetQsChecksEntityTypesErfolgreichAction {
  readonly type = GET_QS_CHECKS_ENTITY_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: EntityTypeInfo,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetQsChecksEntityTypesFehlerAction {
  readonly type = GET_QS_CHECKS_ENTITY_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetQsChecksEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_QS_CHECKS_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetQsChecksEntityTypesActions =
  GetQsChecksEntityTypesAction | GetQsChecksEntityTypesErfolgreichAction | GetQsChecksEntityTypesFehlerAction;
