// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Models the request for an image at a given size. Task id, image id, width and height together
 * identify one variant, and the success and failure actions repeat all four. The same image asked
 * for at 100 by 50 and at 200 by 100 therefore yields two distinguishable results.
 */
export const GET_AUFGABE_BILD_SCALED = '[VeranstaltungenModul] GetAufgabeBildScaled laden';
export const GET_AUFGABE_BILD_SCALED_AUSFUEHREN = '[VeranstaltungenModul] GetAufgabeBildScaled ausführen';
export const GET_AUFGABE_BILD_SCALED_ERFOLGREICH = '[VeranstaltungenModul] GetAufgabeBildScaled laden erfolgreich';
export const GET_AUFGABE_BILD_SCALED_FEHLER = '[VeranstaltungenModul] GetAufgabeBildScaled Ladefehler';
export const GET_AUFGABE_BILD_SCALED_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeBildScaled nicht ausgeführt (evtl. Offline)';

/**
 * The two ids are both strings and the two sizes both numbers, so swapped arguments compile
 * without complaint; keep the order.
 */
export class GetAufgabeBildScaledAction {
  readonly type = GET_AUFGABE_BILD_SCALED;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeBildScaledAusfuehrenAction {
  readonly type = GET_AUFGABE_BILD_SCALED_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no payload: it reports that the load succeeded but does not bring the image into the store.
 */
export class GetAufgabeBildScaledErfolgreichAction {
  readonly type = GET_AUFGABE_BILD_SCALED_ERFOLGREICH;

  constructor(
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error comes before the ids, so every argument sits one place later than in the success
 * action.
 */
export class GetAufgabeBildScaledFehlerAction {
  readonly type = GET_AUFGABE_BILD_SCALED_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly bild_id: string,
    readonly width: number,
    readonly height: number,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeBildScaledNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_BILD_SCALED_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeBildScaledActions =
  GetAufgabeBildScaledAction | GetAufgabeBildScaledErfolgreichAction | GetAufgabeBildScaledFehlerAction;
