// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { ChecklisteIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_CHECKLISTE_IDENTIFIER = '[VeranstaltungenModul] GetChecklisteIdentifier laden';
export const GET_CHECKLISTE_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetChecklisteIdentifier ausführen';
export const GET_CHECKLISTE_IDENTIFIER_ERFOLGREICH = '[VeranstaltungenModul] GetChecklisteIdentifier laden erfolgreich';
export const GET_CHECKLISTE_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetChecklisteIdentifier Ladefehler';
export const GET_CHECKLISTE_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetChecklisteIdentifier nicht ausgeführt (evtl. Offline)';

export class GetChecklisteIdentifierAction {
  readonly type = GET_CHECKLISTE_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetChecklisteIdentifierAusfuehrenAction {
  readonly type = GET_CHECKLISTE_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetChecklisteIdentifierErfolgreichAction {
  readonly type = GET_CHECKLISTE_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: ChecklisteIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteIdentifierFehlerAction {
  readonly type = GET_CHECKLISTE_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteIdentifierNichtAusgefuehrtAction {
  readonly type = GET_CHECKLISTE_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetChecklisteIdentifierActions =
  GetChecklisteIdentifierAction | GetChecklisteIdentifierErfolgreichAction | GetChecklisteIdentifierFehlerAction;
