// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentIdentifier } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_DOKUMENT_IDENTIFIER = '[VeranstaltungenModul] GetDokumentIdentifier laden';
export const GET_DOKUMENT_IDENTIFIER_AUSFUEHREN = '[VeranstaltungenModul] GetDokumentIdentifier ausführen';
export const GET_DOKUMENT_IDENTIFIER_ERFOLGREICH = '[VeranstaltungenModul] GetDokumentIdentifier laden erfolgreich';
export const GET_DOKUMENT_IDENTIFIER_FEHLER = '[VeranstaltungenModul] GetDokumentIdentifier Ladefehler';
export const GET_DOKUMENT_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetDokumentIdentifier nicht ausgeführt (evtl. Offline)';

export class GetDokumentIdentifierAction {
  readonly type = GET_DOKUMENT_IDENTIFIER;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetDokumentIdentifierAusfuehrenAction {
  readonly type = GET_DOKUMENT_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetDokumentIdentifierErfolgreichAction {
  readonly type = GET_DOKUMENT_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: DokumentIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDokumentIdentifierFehlerAction {
  readonly type = GET_DOKUMENT_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDokumentIdentifierNichtAusgefuehrtAction {
  readonly type = GET_DOKUMENT_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetDokumentIdentifierActions =
  GetDokumentIdentifierAction | GetDokumentIdentifierErfolgreichAction | GetDokumentIdentifierFehlerAction;
