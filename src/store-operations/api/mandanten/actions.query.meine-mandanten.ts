// Generated from api/api.yaml by "npm run generate".

import type { MandantInfo } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Store actions for loading a list of MandantInfo entries, with optional settings for logos and
 * their size. The effect passes the three settings to the service and copies them into the success
 * or failure action, so a reducer can see which variant a result belongs to. An omitted setting
 * stays undefined, while an omitted optPayload becomes null.
 */
export const GET_MEINE_MANDANTEN = '[ApiModul] GetMeineMandanten laden';
export const GET_MEINE_MANDANTEN_AUSFUEHREN = '[ApiModul] GetMeineMandanten ausführen';
export const GET_MEINE_MANDANTEN_ERFOLGREICH = '[ApiModul] GetMeineMandanten laden erfolgreich';
export const GET_MEINE_MANDANTEN_FEHLER = '[ApiModul] GetMeineMandanten Ladefehler';
export const GET_MEINE_MANDANTEN_NICHT_AUSGEFUEHRT = '[ApiModul] GetMeineMandanten nicht ausgeführt (evtl. Offline)';

export class GetMeineMandantenAction {
  readonly type = GET_MEINE_MANDANTEN;

  /**
   * To pass only optPayload, fill the three places before it, as in (undefined, undefined,
   * undefined, x); a single argument would land in logos.
   */
  constructor(
    readonly logos?: boolean | null,
    readonly pWidth?: number | null,
    readonly pHheight?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineMandantenAusfuehrenAction {
  readonly type = GET_MEINE_MANDANTEN_AUSFUEHREN;

  constructor(
    readonly logos?: boolean | null,
    readonly pWidth?: number | null,
    readonly pHheight?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineMandantenErfolgreichAction {
  readonly type = GET_MEINE_MANDANTEN_ERFOLGREICH;

  /**
   * Here payload is an array, and an empty one is still a success. The request settings follow in
   * the order the request action uses.
   */
  constructor(
    readonly payload: MandantInfo[],
    readonly logos?: boolean | null,
    readonly pWidth?: number | null,
    readonly pHheight?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineMandantenFehlerAction {
  readonly type = GET_MEINE_MANDANTEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly logos?: boolean | null,
    readonly pWidth?: number | null,
    readonly pHheight?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineMandantenNichtAusgefuehrtAction {
  readonly type = GET_MEINE_MANDANTEN_NICHT_AUSGEFUEHRT;

  /**
   * Drops logos, pWidth and pHheight; optPayload is the sole context left.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMeineMandantenActions =
  GetMeineMandantenAction | GetMeineMandantenErfolgreichAction | GetMeineMandantenFehlerAction;
