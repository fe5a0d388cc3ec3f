// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of the constants query, from the trigger to its outcomes. The matching
 * effect listens for GET_CONSTANTS and supplies builders for the success and failure actions,
 * which repeat the trigger's optPayload so a caller can recognise its own request.
 */
export const GET_CONSTANTS = '[BenutzerverwaltungModul] GetConstants laden';
export const GET_CONSTANTS_AUSFUEHREN = '[BenutzerverwaltungModul] GetConstants ausführen';
export const GET_CONSTANTS_ERFOLGREICH = '[BenutzerverwaltungModul] GetConstants laden erfolgreich';
export const GET_CONSTANTS_FEHLER = '[BenutzerverwaltungModul] GetConstants Ladefehler';
export const GET_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetConstants nicht ausgeführt (evtl. Offline)';

export class GetConstantsAction {
  /**
   * A readonly field set from a const keeps the literal string type, which lets a switch on type
   * narrow GetConstantsActions to one class.
   */
  readonly type = GET_CONSTANTS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetConstantsAusfuehrenAction {
  readonly type = GET_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetConstantsErfolgreichAction {
  readonly type = GET_CONSTANTS_ERFOLGREICH;

  /**
   * The result comes first and is required; optPayload may be left out and is then null.
   */
  constructor(
    readonly payload: ConstantTypeInfo,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetConstantsFehlerAction {
  readonly type = GET_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no error object, unlike the Fehler action, and is not part of the union below.
 */
export class GetConstantsNichtAusgefuehrtAction {
  readonly type = GET_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetConstantsActions = GetConstantsAction | GetConstantsErfolgreichAction | GetConstantsFehlerAction;
