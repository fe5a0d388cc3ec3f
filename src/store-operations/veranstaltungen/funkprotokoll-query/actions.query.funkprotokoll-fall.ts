// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunkprotokollFall } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for loading a single Fall, which is addressed by veranstaltung_id and
 * fall_id together. The effect copies both ids from the trigger into the success or failure
 * action, so a reducer can file the result under the right pair even when several loads overlap.
 * The loaded FunkprotokollFall arrives only in the success action.
 */
export const GET_FUNKPROTOKOLL_FALL = '[VeranstaltungenModul] GetFunkprotokollFall laden';
export const GET_FUNKPROTOKOLL_FALL_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokollFall ausführen';
export const GET_FUNKPROTOKOLL_FALL_ERFOLGREICH = '[VeranstaltungenModul] GetFunkprotokollFall laden erfolgreich';
export const GET_FUNKPROTOKOLL_FALL_FEHLER = '[VeranstaltungenModul] GetFunkprotokollFall Ladefehler';
export const GET_FUNKPROTOKOLL_FALL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollFall nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollFallAction {
  readonly type = GET_FUNKPROTOKOLL_FALL;

  /**
   * Both ids are plain strings, so swapping them compiles; the Veranstaltung comes first, then the
   * Fall, here and in the other classes that carry them.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollFallAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_FALL_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollFallErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_FALL_ERFOLGREICH;

  constructor(
    readonly payload: FunkprotokollFall,
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollFallFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_FALL_FEHLER;

  /**
   * The ids are repeated so that a reducer can mark just this one Fall as failed.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries neither id, and the reducer union below leaves it out.
 */
export class GetFunkprotokollFallNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_FALL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollFallActions =
  GetFunkprotokollFallAction | GetFunkprotokollFallErfolgreichAction | GetFunkprotokollFallFehlerAction;
