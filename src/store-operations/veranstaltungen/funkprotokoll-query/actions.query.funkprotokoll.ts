// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Funkprotokoll } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store messages for loading the Funkprotokoll of one Veranstaltung. The
 * veranstaltung_id is given in the trigger and repeated in the success and failure classes, so a
 * late answer can be recognised when another Veranstaltung has been requested meanwhile. The
 * Funkprotokoll itself is found only in the success action.
 */
export const GET_FUNKPROTOKOLL = '[VeranstaltungenModul] GetFunkprotokoll laden';
export const GET_FUNKPROTOKOLL_AUSFUEHREN = '[VeranstaltungenModul] GetFunkprotokoll ausführen';
export const GET_FUNKPROTOKOLL_ERFOLGREICH = '[VeranstaltungenModul] GetFunkprotokoll laden erfolgreich';
export const GET_FUNKPROTOKOLL_FEHLER = '[VeranstaltungenModul] GetFunkprotokoll Ladefehler';
export const GET_FUNKPROTOKOLL_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokoll nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollAction {
  readonly type = GET_FUNKPROTOKOLL;

  /**
   * The id is required and optPayload is optional, so 'v1' alone is a complete request with
   * optPayload null.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_ERFOLGREICH;

  constructor(
    readonly payload: Funkprotokoll,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_FEHLER;

  /**
   * In the failure class payload is the RequestError, so narrow by type before treating it as a
   * Funkprotokoll.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_NICHT_AUSGEFUEHRT;

  /**
   * A single argument is optPayload here, not the id as in the trigger.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollActions =
  GetFunkprotokollAction | GetFunkprotokollErfolgreichAction | GetFunkprotokollFehlerAction;
