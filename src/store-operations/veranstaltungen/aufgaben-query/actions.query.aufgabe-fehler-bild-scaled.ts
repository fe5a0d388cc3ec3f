// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

export const GET_AUFGABE_FEHLER_BILD_SCALED = '[VeranstaltungenModul] GetAufgabeFehlerBildScaled laden';
export const GET_AUFGABE_FEHLER_BILD_SCALED_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeFehlerBildScaled ausführen';
export const GET_AUFGABE_FEHLER_BILD_SCALED_ERFOLGREICH =
  '[VeranstaltungenModul] GetAufgabeFehlerBildScaled laden erfolgreich';
export const GET_AUFGABE_FEHLER_BILD_SCALED_FEHLER = '[VeranstaltungenModul] GetAufgabeFehlerBildScaled Ladefehler';
export const GET_AUFGABE_FEHLER_BILD_SCALED_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeFehlerBildScaled nicht ausgeführt (evtl. Offline)';

export class GetAufgabeFehlerBildScaledAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_SCALED;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildScaledAusfuehrenAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_SCALED_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildScaledErfolgreichAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_SCALED_ERFOLGREICH;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildScaledFehlerAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_SCALED_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildScaledNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_SCALED_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeFehlerBildScaledActions =
  | GetAufgabeFehlerBildScaledAction
  | GetAufgabeFehlerBildScaledErfolgreichAction
  | GetAufgabeFehlerBildScaledFehlerAction;
