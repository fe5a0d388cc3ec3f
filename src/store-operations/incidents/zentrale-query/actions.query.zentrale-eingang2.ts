// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentKopf } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading a list of IncidentKopf entries, optionally for several
 * Veranstaltungen at once. The ids given to the load action can be repeated in the success and
 * error actions, so that a reducer knows which selection an outcome belongs to. The type strings
 * differ from those of the query without the 2 by that digit alone.
 */
export const GET_ZENTRALE_EINGANG2 = '[IncidentsModul] GetZentraleEingang2 laden';
export const GET_ZENTRALE_EINGANG2_AUSFUEHREN = '[IncidentsModul] GetZentraleEingang2 ausführen';
export const GET_ZENTRALE_EINGANG2_ERFOLGREICH = '[IncidentsModul] GetZentraleEingang2 laden erfolgreich';
export const GET_ZENTRALE_EINGANG2_FEHLER = '[IncidentsModul] GetZentraleEingang2 Ladefehler';
export const GET_ZENTRALE_EINGANG2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetZentraleEingang2 nicht ausgeführt (evtl. Offline)';

export class GetZentraleEingang2Action {
  readonly type = GET_ZENTRALE_EINGANG2;

  /**
   * veranstaltung_id may be left out, null or an array, and is stored as given, without a default.
   * To set only optPayload, write new GetZentraleEingang2Action(undefined, value).
   */
  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingang2AusfuehrenAction {
  readonly type = GET_ZENTRALE_EINGANG2_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingang2ErfolgreichAction {
  readonly type = GET_ZENTRALE_EINGANG2_ERFOLGREICH;

  /**
   * An empty payload array is a valid result, distinct from the error action.
   */
  constructor(
    readonly payload: IncidentKopf[],
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingang2FehlerAction {
  readonly type = GET_ZENTRALE_EINGANG2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingang2NichtAusgefuehrtAction {
  readonly type = GET_ZENTRALE_EINGANG2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetZentraleEingang2Actions =
  GetZentraleEingang2Action | GetZentraleEingang2ErfolgreichAction | GetZentraleEingang2FehlerAction;
