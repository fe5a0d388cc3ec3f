// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FehlerBildIds } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_AUFGABE_FEHLER_BILD_IDS = '[VeranstaltungenModul] GetAufgabeFehlerBildIds laden';
export const GET_AUFGABE_FEHLER_BILD_IDS_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeFehlerBildIds ausführen';
export const GET_AUFGABE_FEHLER_BILD_IDS_ERFOLGREICH =
  '[VeranstaltungenModul] GetAufgabeFehlerBildIds laden erfolgreich';
export const GET_AUFGABE_FEHLER_BILD_IDS_FEHLER = '[VeranstaltungenModul] GetAufgabeFehlerBildIds Ladefehler';
export const GET_AUFGABE_FEHLER_BILD_IDS_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeFehlerBildIds nicht ausgeführt (evtl. Offline)';

export class GetAufgabeFehlerBildIdsAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_IDS;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildIdsAusfuehrenAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_IDS_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildIdsErfolgreichAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_IDS_ERFOLGREICH;

  constructor(
    readonly payload: FehlerBildIds,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildIdsFehlerAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_IDS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBildIdsNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_FEHLER_BILD_IDS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeFehlerBildIdsActions =
  GetAufgabeFehlerBildIdsAction | GetAufgabeFehlerBildIdsErfolgreichAction | GetAufgabeFehlerBildIdsFehlerAction;
