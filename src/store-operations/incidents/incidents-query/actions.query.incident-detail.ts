// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentDetail } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the detail of one incident.
 * GetIncidentDetailAction asks for the load, and the matching effect answers with
 * GetIncidentDetailErfolgreichAction or GetIncidentDetailFehlerAction. Both answers repeat the
 * incident_id and optPayload of the request. The union at the end joins these three, so a reducer
 * can narrow on type before it reads payload.
 */
export const GET_INCIDENT_DETAIL = '[IncidentsModul] GetIncidentDetail laden';
export const GET_INCIDENT_DETAIL_AUSFUEHREN = '[IncidentsModul] GetIncidentDetail ausführen';
export const GET_INCIDENT_DETAIL_ERFOLGREICH = '[IncidentsModul] GetIncidentDetail laden erfolgreich';
export const GET_INCIDENT_DETAIL_FEHLER = '[IncidentsModul] GetIncidentDetail Ladefehler';
export const GET_INCIDENT_DETAIL_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentDetail nicht ausgeführt (evtl. Offline)';

export class GetIncidentDetailAction {
  readonly type = GET_INCIDENT_DETAIL;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentDetailAusfuehrenAction {
  readonly type = GET_INCIDENT_DETAIL_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * After new GetIncidentDetailAction('42') this holds the loaded detail, '42' and null, so a late
 * answer can still be matched to its incident.
 */
export class GetIncidentDetailErfolgreichAction {
  readonly type = GET_INCIDENT_DETAIL_ERFOLGREICH;

  constructor(
    readonly payload: IncidentDetail,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentDetailFehlerAction {
  readonly type = GET_INCIDENT_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no incident_id, so a listener that must know which incident was meant can learn it from this
 * action only through optPayload.
 */
export class GetIncidentDetailNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_DETAIL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentDetailActions =
  GetIncidentDetailAction | GetIncidentDetailErfolgreichAction | GetIncidentDetailFehlerAction;
