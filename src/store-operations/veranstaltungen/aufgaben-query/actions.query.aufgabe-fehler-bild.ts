// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_AUFGABE_FEHLER_BILD = '[VeranstaltungenModul] GetAufgabeFehlerBild laden';
export const GET_AUFGABE_FEHLER_BILD_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeFehlerBild ausführen';
export const GET_AUFGABE_FEHLER_BILD_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeFehlerBild laden erfolgreich';
export const GET_AUFGABE_FEHLER_BILD_FEHLER = '[VeranstaltungenModul] GetAufgabeFehlerBild Ladefehler';
export const GET_AUFGABE_FEHLER_BILD_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeFehlerBild nicht ausgeführt (evtl. Offline)';

export class GetAufgabeFehlerBildAction {
  readonly type = GET_AUFGABE_FEHLER_BILD;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildAusfuehrenAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildErfolgreichAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_ERFOLGREICH;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildFehlerAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeFehlerBildActions =
  GetAufgabeFehlerBildAction | GetAufgabeFehlerBildErfolgreichAction | GetAufgabeFehlerBildFehlerAction;
