// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { MeldeartIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_MELDEART_IDENTIFIER = '[VeranstaltungenModul] GetMeldeartIdentifier laden';
export const GET_MELDEART_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetMeldeartIdentifier ausführen';
export const GET_MELDEART_IDENTIFIER_ERFOLGREICH = '[VeranstaltungenModul] GetMeldeartIdentifier laden erfolgreich';
export const GET_MELDEART_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetMeldeartIdentifier Ladefehler';
export const GET_MELDEART_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetMeldeartIdentifier nicht ausgeführt (evtl. Offline)';

export class GetMeldeartIdentifierAction {
  readonly type = GET_MELDEART_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMeldeartIdentifierAusfuehrenAction {
  readonly type = GET_MELDEART_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMeldeartIdentifierErfolgreichAction {
  readonly type = GET_MELDEART_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: MeldeartIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeldeartIdentifierFehlerAction {
  readonly type = GET_MELDEART_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeldeartIdentifierNichtAusgefuehrtAction {
  readonly type = GET_MELDEART_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMeldeartIdentifierActions =
  GetMeldeartIdentifierAction | GetMeldeartIdentifierErfolgreichAction | GetMeldeartIdentifierFehlerAction;
