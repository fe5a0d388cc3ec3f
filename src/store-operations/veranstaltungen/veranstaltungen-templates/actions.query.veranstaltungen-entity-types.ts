// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { EntityTypeInfo } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNGEN_ENTITY_TYPES = '[VeranstaltungenModul] GetVeranstaltungenEntityTypes laden';
export const GET_VERANSTALTUNGEN_ENTITY_TYPES_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungenEntityTypes ausführen';
export const GET_VERANSTALTUNGEN_ENTITY_TYPES_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenEntityTypes laden erfolgreich';
export const GET_VERANSTALTUNGEN_ENTITY_TYPES_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungenEntityTypes Ladefehler';
export const GET_VERANSTALTUNGEN_ENTITY_TYPES_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenEntityTypes nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenEntityTypesAction {
  readonly type = GET_VERANSTALTUNGEN_ENTITY_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenEntityTypesAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_ENTITY_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenEntityTypesErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_ENTITY_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: EntityTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenEntityTypesFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_ENTITY_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenEntityTypesNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_ENTITY_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenEntityTypesActions =
  | GetVeranstaltungenEntityTypesAction
  | GetVeranstaltungenEntityTypesErfolgreichAction
  | GetVeranstaltungenEntityTypesFehlerAction;
