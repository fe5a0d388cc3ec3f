// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the entity types, a query without parameters. The matching
 * effect listens for the first constant and creates the success or failure action from the
 * service's answer. Because every class assigns its own constant to a readonly type field, a
 * switch on type narrows to the right class.
 */
export const GET_DISPLAYSTEUERUNG_ENTITY_TYPES = '[DisplaysteuerungModul] GetDisplaysteuerungEntityTypes laden';
export const GET_DISPLAYSTEUERUNG_ENTITY_TYPES_AUSFUEHREN =
  '[DisplaysteuerungModul] GetDisplaysteuerungEntityTypes ausführen';
export const GET_DISPLAYSTEUERUNG_ENTITY_TYPES_ERFOLGREICH =
  '[DisplaysteuerungModul] GetDisplaysteuerungEntityTypes laden erfolgreich';
export const GET_DISPLAYSTEUERUNG_ENTITY_TYPES_FEHLER =
  '[DisplaysteuerungModul] GetDisplaysteuerungEntityTypes Ladefehler';
export const GET_DISPLAYSTEUERUNG_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetDisplaysteuerungEntityTypes nicht ausgeführt (evtl. Offline)';

export class GetDisplaysteuerungEntityTypesAction {
  readonly type = GET_DISPLAYSTEUERUNG_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Kept out of the union below; a reducer that should handle it needs a wider action type.
 */
export class GetDisplaysteuerungEntityTypesAusfuehrenAction {
  readonly type = GET_DISPLAYSTEUERUNG_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetDisplaysteuerungEntityTypesErfolgreichAction {
  readonly type = GET_DISPLAYSTEUERUNG_ENTITY_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungEntityTypesFehlerAction {
  readonly type = GET_DISPLAYSTEUERUNG_ENTITY_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_DISPLAYSTEUERUNG_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetDisplaysteuerungEntityTypesActions =
  | GetDisplaysteuerungEntityTypesAction
  | GetDisplaysteuerungEntityTypesErfolgreichAction
  | GetDisplaysteuerungEntityTypesFehlerAction;
