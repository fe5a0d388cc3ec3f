// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsListResponse } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the user's own incidents as an
 * IncidentsListResponse, optionally for a list of veranstaltung_id values. Request, success and
 * failure carry that list and optPayload, and the two answers add a payload in front. The type
 * string decides whether payload is the response or a RequestError.
 */
export const GET_MEINE_INCIDENTS2 = '[IncidentsModul] GetMeineIncidents2 laden';
export const GET_MEINE_INCIDENTS2_AUSFUEHREN = '[IncidentsModul] GetMeineIncidents2 ausführen';
export const GET_MEINE_INCIDENTS2_ERFOLGREICH = '[IncidentsModul] GetMeineIncidents2 laden erfolgreich';
export const GET_MEINE_INCIDENTS2_FEHLER = '[IncidentsModul] GetMeineIncidents2 Ladefehler';
export const GET_MEINE_INCIDENTS2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetMeineIncidents2 nicht ausgeführt (evtl. Offline)';

/**
 * An omitted list stays undefined, since only optPayload has a default. Code that reads
 * veranstaltung_id must therefore cope with undefined, null and an empty array.
 */
export class GetMeineIncidents2Action {
  readonly type = GET_MEINE_INCIDENTS2;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineIncidents2AusfuehrenAction {
  readonly type = GET_MEINE_INCIDENTS2_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The list says which request the response belongs to. Compare its contents, not the reference,
 * when two requests may hold equal lists in separate arrays.
 */
export class GetMeineIncidents2ErfolgreichAction {
  readonly type = GET_MEINE_INCIDENTS2_ERFOLGREICH;

  constructor(
    readonly payload: IncidentsListResponse,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineIncidents2FehlerAction {
  readonly type = GET_MEINE_INCIDENTS2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The list is not repeated here, so the first argument is optPayload.
 */
export class GetMeineIncidents2NichtAusgefuehrtAction {
  readonly type = GET_MEINE_INCIDENTS2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMeineIncidents2Actions =
  GetMeineIncidents2Action | GetMeineIncidents2ErfolgreichAction | GetMeineIncidents2FehlerAction;
