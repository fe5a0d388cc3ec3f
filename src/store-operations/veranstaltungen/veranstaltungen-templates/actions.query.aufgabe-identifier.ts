// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading an AufgabeIdentifier. A constant declared without a type
 * annotation keeps its exact text as its type, and the classes rely on that to form a union that
 * can be narrowed. Only the request, success and failure belong to that union.
 */
export const GET_AUFGABE_IDENTIFIER = '[VeranstaltungenModul] GetAufgabeIdentifier laden';
export const GET_AUFGABE_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeIdentifier ausführen';
export const GET_AUFGABE_IDENTIFIER_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeIdentifier laden erfolgreich';
export const GET_AUFGABE_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetAufgabeIdentifier Ladefehler';
export const GET_AUFGABE_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeIdentifier nicht ausgeführt (evtl. Offline)';

export class GetAufgabeIdentifierAction {
  readonly type = GET_AUFGABE_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has the same shape as the load action, so the type text is what distinguishes the two.
 */
export class GetAufgabeIdentifierAusfuehrenAction {
  readonly type = GET_AUFGABE_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetAufgabeIdentifierErfolgreichAction {
  readonly type = GET_AUFGABE_IDENTIFIER_ERFOLGREICH;

  /**
   * The loaded value must be supplied; only the caller's context has a default.
   */
  constructor(
    readonly payload: AufgabeIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeIdentifierFehlerAction {
  readonly type = GET_AUFGABE_IDENTIFIER_FEHLER;

  /**
   * Reading payload without checking type first gives either an AufgabeIdentifier or a
   * RequestError.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeIdentifierNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_IDENTIFIER_NICHT_AUSGEFUEHRT;

  /**
   * optPayload is the only link back to the request that was not executed.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeIdentifierActions =
  GetAufgabeIdentifierAction | GetAufgabeIdentifierErfolgreichAction | GetAufgabeIdentifierFehlerAction;
