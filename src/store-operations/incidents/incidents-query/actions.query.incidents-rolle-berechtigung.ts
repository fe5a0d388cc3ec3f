// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsRolleBerechtigung } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the incident permissions of one role.
 * The role is named by rolle_id, which the request, success and failure actions carry along with
 * optPayload. Success adds an IncidentsRolleBerechtigung and failure a RequestError, both under
 * the name payload. A reducer typed with the union at the end tells them apart by type.
 */
export const GET_INCIDENTS_ROLLE_BERECHTIGUNG = '[IncidentsModul] GetIncidentsRolleBerechtigung laden';
export const GET_INCIDENTS_ROLLE_BERECHTIGUNG_AUSFUEHREN = '[IncidentsModul] GetIncidentsRolleBerechtigung ausführen';
export const GET_INCIDENTS_ROLLE_BERECHTIGUNG_ERFOLGREICH =
  '[IncidentsModul] GetIncidentsRolleBerechtigung laden erfolgreich';
export const GET_INCIDENTS_ROLLE_BERECHTIGUNG_FEHLER = '[IncidentsModul] GetIncidentsRolleBerechtigung Ladefehler';
export const GET_INCIDENTS_ROLLE_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsRolleBerechtigung nicht ausgeführt (evtl. Offline)';

/**
 * rolle_id is required, while optPayload becomes null when left out: new
 * GetIncidentsRolleBerechtigungAction('7') holds '7' and null.
 */
export class GetIncidentsRolleBerechtigungAction {
  readonly type = GET_INCIDENTS_ROLLE_BERECHTIGUNG;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsRolleBerechtigungAusfuehrenAction {
  readonly type = GET_INCIDENTS_ROLLE_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps rolle_id beside the result, so permissions loaded for several roles can be stored per
 * role, whatever order the answers arrive in.
 */
export class GetIncidentsRolleBerechtigungErfolgreichAction {
  readonly type = GET_INCIDENTS_ROLLE_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: IncidentsRolleBerechtigung,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsRolleBerechtigungFehlerAction {
  readonly type = GET_INCIDENTS_ROLLE_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not name the role; a listener that needs it depends on what the sender put into optPayload.
 */
export class GetIncidentsRolleBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_ROLLE_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsRolleBerechtigungActions =
  | GetIncidentsRolleBerechtigungAction
  | GetIncidentsRolleBerechtigungErfolgreichAction
  | GetIncidentsRolleBerechtigungFehlerAction;
