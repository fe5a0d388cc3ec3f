// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_VERANSTALTUNG_IDENTIFIER = '[VeranstaltungenModul] GetVeranstaltungIdentifier laden';
export const GET_VERANSTALTUNG_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungIdentifier ausführen';
export const GET_VERANSTALTUNG_IDENTIFIER_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungIdentifier laden erfolgreich';
export const GET_VERANSTALTUNG_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetVeranstaltungIdentifier Ladefehler';
export const GET_VERANSTALTUNG_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungIdentifier nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungIdentifierAction {
  readonly type = GET_VERANSTALTUNG_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungIdentifierAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungIdentifierErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungIdentifierFehlerAction {
  readonly type = GET_VERANSTALTUNG_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungIdentifierNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungIdentifierActions =
  | GetVeranstaltungIdentifierAction
  | GetVeranstaltungIdentifierErfolgreichAction
  | GetVeranstaltungIdentifierFehlerAction;
