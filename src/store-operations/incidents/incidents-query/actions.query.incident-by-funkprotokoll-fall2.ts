// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for looking up an incident by fall_id alone, where
 * GetIncidentByFunkprotokollFall also needs a veranstaltung_id. The type strings differ from that
 * operation's by the 2 after Fall; dropping it would make reducers and effects of one react to the
 * other.
 */
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2 = '[IncidentsModul] GetIncidentByFunkprotokollFall2 laden';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_AUSFUEHREN =
  '[IncidentsModul] GetIncidentByFunkprotokollFall2 ausführen';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_ERFOLGREICH =
  '[IncidentsModul] GetIncidentByFunkprotokollFall2 laden erfolgreich';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_FEHLER = '[IncidentsModul] GetIncidentByFunkprotokollFall2 Ladefehler';
export const GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentByFunkprotokollFall2 nicht ausgeführt (evtl. Offline)';

export class GetIncidentByFunkprotokollFall2Action {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2;

  constructor(
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the shape of the load action but its own type, and is left out of the reducer union.
 */
export class GetIncidentByFunkprotokollFall2AusfuehrenAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_AUSFUEHREN;

  constructor(
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is unknown and must be narrowed by the consumer. fall_id is the request's value, so
 * it can serve as a key even if the response has an unexpected shape.
 */
export class GetIncidentByFunkprotokollFall2ErfolgreichAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps fall_id beside the error, so a failed lookup can be recorded for that case alone.
 */
export class GetIncidentByFunkprotokollFall2FehlerAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly fall_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Built from optPayload alone; without an argument it says no more than that some lookup of this
 * kind did not run.
 */
export class GetIncidentByFunkprotokollFall2NichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_BY_FUNKPROTOKOLL_FALL2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentByFunkprotokollFall2Actions =
  | GetIncidentByFunkprotokollFall2Action
  | GetIncidentByFunkprotokollFall2ErfolgreichAction
  | GetIncidentByFunkprotokollFall2FehlerAction;
