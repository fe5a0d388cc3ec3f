// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBildsIds } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the image ids of one incident. The answer is a single
 * IncidentBildsIds payload, kept apart from the actions that load an image itself. Erfolgreich and
 * Fehler repeat the incident_id, so reducers can assign the result without remembering the
 * request.
 */
export const GET_INCIDENT_BILD_IDS = '[IncidentsModul] GetIncidentBildIds laden';
export const GET_INCIDENT_BILD_IDS_AUSFUEHREN = '[IncidentsModul] GetIncidentBildIds ausführen';
export const GET_INCIDENT_BILD_IDS_ERFOLGREICH = '[IncidentsModul] GetIncidentBildIds laden erfolgreich';
export const GET_INCIDENT_BILD_IDS_FEHLER = '[IncidentsModul] GetIncidentBildIds Ladefehler';
export const GET_INCIDENT_BILD_IDS_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentBildIds nicht ausgeführt (evtl. Offline)';

/**
 * optPayload becomes null when omitted or passed as undefined, so readers need to test for null
 * rather than undefined.
 */
export class GetIncidentBildIdsAction {
  readonly type = GET_INCIDENT_BILD_IDS;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally like the load action apart from type, so the compiler tells them apart by that
 * literal alone.
 */
export class GetIncidentBildIdsAusfuehrenAction {
  readonly type = GET_INCIDENT_BILD_IDS_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentBildIdsErfolgreichAction {
  readonly type = GET_INCIDENT_BILD_IDS_ERFOLGREICH;

  constructor(
    readonly payload: IncidentBildsIds,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reducers receive failures through the same union as successes and can clear a loading state in
 * either case.
 */
export class GetIncidentBildIdsFehlerAction {
  readonly type = GET_INCIDENT_BILD_IDS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lies outside the reducer union and names no incident, so a loading state set by the load action
 * is not ended by way of that union.
 */
export class GetIncidentBildIdsNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_BILD_IDS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentBildIdsActions =
  GetIncidentBildIdsAction | GetIncidentBildIdsErfolgreichAction | GetIncidentBildIdsFehlerAction;
