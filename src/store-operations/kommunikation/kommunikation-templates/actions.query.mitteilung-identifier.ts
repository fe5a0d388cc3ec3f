// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungIdentifier } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query that loads one MitteilungIdentifier object and needs no
 * parameters. The strings in the constants are the values compared at run time, so each must stay
 * unique in the store. A reducer using the closing union handles loading, success and failure; the
 * Ausfuehren and NichtAusgefuehrt actions lie outside that type.
 */
export const GET_MITTEILUNG_IDENTIFIER = '[KommunikationModul] GetMitteilungIdentifier laden';
export const GET_MITTEILUNG_IDENTIFIER_AUSFUEHREN = '[KommunikationModul] GetMitteilungIdentifier ausführen';
export const GET_MITTEILUNG_IDENTIFIER_ERFOLGREICH = '[KommunikationModul] GetMitteilungIdentifier laden erfolgreich';
export const GET_MITTEILUNG_IDENTIFIER_FEHLER = '[KommunikationModul] GetMitteilungIdentifier Ladefehler';
export const GET_MITTEILUNG_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungIdentifier nicht ausgeführt (evtl. Offline)';

export class GetMitteilungIdentifierAction {
  readonly type = GET_MITTEILUNG_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungIdentifierAusfuehrenAction {
  readonly type = GET_MITTEILUNG_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungIdentifierErfolgreichAction {
  readonly type = GET_MITTEILUNG_IDENTIFIER_ERFOLGREICH;

  /**
   * The payload is a single object and not an array, and its type does not allow null under strict
   * null checks.
   */
  constructor(
    readonly payload: MitteilungIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungIdentifierFehlerAction {
  readonly type = GET_MITTEILUNG_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungIdentifierNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNG_IDENTIFIER_NICHT_AUSGEFUEHRT;

  /**
   * Holds no error, so the reason for not running can only be passed in optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungIdentifierActions =
  GetMitteilungIdentifierAction | GetMitteilungIdentifierErfolgreichAction | GetMitteilungIdentifierFehlerAction;
