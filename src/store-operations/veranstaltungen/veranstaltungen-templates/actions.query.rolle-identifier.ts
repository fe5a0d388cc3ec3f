// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RolleIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_ROLLE_IDENTIFIER = '[VeranstaltungenModul] GetRolleIdentifier laden';
export const GET_ROLLE_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetRolleIdentifier ausführen';
export const GET_ROLLE_IDENTIFIER_ERFOLGREICH = '[VeranstaltungenModul] GetRolleIdentifier laden erfolgreich';
export const GET_ROLLE_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetRolleIdentifier Ladefehler';
export const GET_ROLLE_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetRolleIdentifier nicht ausgeführt (evtl. Offline)';

export class GetRolleIdentifierAction {
  readonly type = GET_ROLLE_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetRolleIdentifierAusfuehrenAction {
  readonly type = GET_ROLLE_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetRolleIdentifierErfolgreichAction {
  readonly type = GET_ROLLE_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: RolleIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleIdentifierFehlerAction {
  readonly type = GET_ROLLE_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleIdentifierNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleIdentifierActions =
  GetRolleIdentifierAction | GetRolleIdentifierErfolgreichAction | GetRolleIdentifierFehlerAction;
