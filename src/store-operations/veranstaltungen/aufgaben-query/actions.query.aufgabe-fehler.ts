// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Fehler } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_AUFGABE_FEHLER = '[VeranstaltungenModul] GetAufgabeFehler laden';
export const GET_AUFGABE_FEHLER_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeFehler ausführen';
export const GET_AUFGABE_FEHLER_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeFehler laden erfolgreich';
export const GET_AUFGABE_FEHLER_FEHLER = '[VeranstaltungenModul] GetAufgabeFehler Ladefehler';
export const GET_AUFGABE_FEHLER_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeFehler nicht ausgeführt (evtl. Offline)';

export class GetAufgabeFehlerAction {
  readonly type = GET_AUFGABE_FEHLER;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerAusfuehrenAction {
  readonly type = GET_AUFGABE_FEHLER_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerErfolgreichAction {
  readonly type = GET_AUFGABE_FEHLER_ERFOLGREICH;

  constructor(
    readonly payload: Fehler,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerFehlerAction {
  readonly type = GET_AUFGABE_FEHLER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_FEHLER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeFehlerActions =
  GetAufgabeFehlerAction | GetAufgabeFehlerErfolgreichAction | GetAufgabeFehlerFehlerAction;
