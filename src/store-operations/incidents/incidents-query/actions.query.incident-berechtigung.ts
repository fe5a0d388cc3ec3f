// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBerechtigung } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions around loading an IncidentBerechtigung for one incident_id. A load ends in
 * an Erfolgreich action with the data or a Fehler action with a RequestError, both repeating the
 * incident_id. NgRx tells actions apart by these strings, so they must stay unique across the
 * whole store.
 */
export const GET_INCIDENT_BERECHTIGUNG = '[IncidentsModul] GetIncidentBerechtigung laden';
export const GET_INCIDENT_BERECHTIGUNG_AUSFUEHREN = '[IncidentsModul] GetIncidentBerechtigung ausführen';
export const GET_INCIDENT_BERECHTIGUNG_ERFOLGREICH = '[IncidentsModul] GetIncidentBerechtigung laden erfolgreich';
export const GET_INCIDENT_BERECHTIGUNG_FEHLER = '[IncidentsModul] GetIncidentBerechtigung Ladefehler';
export const GET_INCIDENT_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentBerechtigung nicht ausgeführt (evtl. Offline)';

export class GetIncidentBerechtigungAction {
  readonly type = GET_INCIDENT_BERECHTIGUNG;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer typed with that union does not handle this step.
 */
export class GetIncidentBerechtigungAusfuehrenAction {
  readonly type = GET_INCIDENT_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * incident_id comes from the request, which lets a reducer file the permission under the right
 * incident even when several loads overlap.
 */
export class GetIncidentBerechtigungErfolgreichAction {
  readonly type = GET_INCIDENT_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: IncidentBerechtigung,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error comes first and the incident_id second, the same positions as in the Erfolgreich
 * action.
 */
export class GetIncidentBerechtigungFehlerAction {
  readonly type = GET_INCIDENT_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incident_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The type text gives being offline as a possible reason. It is distinct from the Fehler action
 * and holds no RequestError.
 */
export class GetIncidentBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentBerechtigungActions =
  GetIncidentBerechtigungAction | GetIncidentBerechtigungErfolgreichAction | GetIncidentBerechtigungFehlerAction;
