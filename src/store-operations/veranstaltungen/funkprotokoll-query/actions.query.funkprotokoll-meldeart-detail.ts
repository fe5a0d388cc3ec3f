// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Meldeart } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for loading one Meldeart by its meldeart_id. The trigger names the
 * entry, and the success and failure classes have room for the same id next to the result or the
 * error, so a reducer can keep the state of several entries apart. The execute and not-executed
 * messages have their own type strings but are not in the reducer union at the end.
 */
export const GET_FUNKPROTOKOLL_MELDEART_DETAIL = '[VeranstaltungenModul] GetFunkprotokollMeldeartDetail laden';
export const GET_FUNKPROTOKOLL_MELDEART_DETAIL_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartDetail ausführen';
export const GET_FUNKPROTOKOLL_MELDEART_DETAIL_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartDetail laden erfolgreich';
export const GET_FUNKPROTOKOLL_MELDEART_DETAIL_FEHLER =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartDetail Ladefehler';
export const GET_FUNKPROTOKOLL_MELDEART_DETAIL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollMeldeartDetail nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollMeldeartDetailAction {
  /**
   * Typed as this exact text, not as string, which is what lets a switch over type pick the right
   * class.
   */
  readonly type = GET_FUNKPROTOKOLL_MELDEART_DETAIL;

  constructor(
    readonly meldeart_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollMeldeartDetailAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_DETAIL_AUSFUEHREN;

  constructor(
    readonly meldeart_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollMeldeartDetailErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_DETAIL_ERFOLGREICH;

  /**
   * Result first, then the request parameter, then optPayload: a call with payload and id alone
   * leaves optPayload at null.
   */
  constructor(
    readonly payload: Meldeart,
    readonly meldeart_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollMeldeartDetailFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly meldeart_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Only optPayload can identify the request here, because meldeart_id is not carried.
 */
export class GetFunkprotokollMeldeartDetailNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_MELDEART_DETAIL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollMeldeartDetailActions =
  | GetFunkprotokollMeldeartDetailAction
  | GetFunkprotokollMeldeartDetailErfolgreichAction
  | GetFunkprotokollMeldeartDetailFehlerAction;
