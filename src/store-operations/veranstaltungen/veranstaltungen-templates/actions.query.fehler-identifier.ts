// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FehlerIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_FEHLER_IDENTIFIER = '[VeranstaltungenModul] GetFehlerIdentifier laden';
export const GET_FEHLER_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetFehlerIdentifier ausführen';
export const GET_FEHLER_IDENTIFIER_ERFOLGREICH = '[VeranstaltungenModul] GetFehlerIdentifier laden erfolgreich';
export const GET_FEHLER_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetFehlerIdentifier Ladefehler';
export const GET_FEHLER_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFehlerIdentifier nicht ausgeführt (evtl. Offline)';

export class GetFehlerIdentifierAction {
  readonly type = GET_FEHLER_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFehlerIdentifierAusfuehrenAction {
  readonly type = GET_FEHLER_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFehlerIdentifierErfolgreichAction {
  readonly type = GET_FEHLER_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: FehlerIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFehlerIdentifierFehlerAction {
  readonly type = GET_FEHLER_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFehlerIdentifierNichtAusgefuehrtAction {
  readonly type = GET_FEHLER_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFehlerIdentifierActions =
  GetFehlerIdentifierAction | GetFehlerIdentifierErfolgreichAction | GetFehlerIdentifierFehlerAction;
