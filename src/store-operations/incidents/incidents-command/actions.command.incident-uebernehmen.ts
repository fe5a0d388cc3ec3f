// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Describes taking over an incident as store actions that share one request type. The trigger
 * opens the command, and success or failure closes it for the reducer with the request still
 * attached. The not-executed case sits outside the reducer union and holds no request, so state
 * set on the trigger is not reset through that union when the command is skipped.
 */
export const POST_INCIDENT_UEBERNEHMEN = '[IncidentsModul] PostIncidentUebernehmen laden';
export const POST_INCIDENT_UEBERNEHMEN_AUSFUEHREN = '[IncidentsModul] PostIncidentUebernehmen ausführen';
export const POST_INCIDENT_UEBERNEHMEN_ERFOLGREICH = '[IncidentsModul] PostIncidentUebernehmen laden erfolgreich';
export const POST_INCIDENT_UEBERNEHMEN_FEHLER = '[IncidentsModul] PostIncidentUebernehmen Ladefehler';
export const POST_INCIDENT_UEBERNEHMEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentUebernehmen nicht ausgeführt (evtl. Offline)';

export class PostIncidentUebernehmenAction {
  readonly type = POST_INCIDENT_UEBERNEHMEN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentUebernehmenAusfuehrenAction {
  readonly type = POST_INCIDENT_UEBERNEHMEN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeating the request lets a reducer update the matching entry even when the response in
 * `payload` does not identify it.
 */
export class PostIncidentUebernehmenErfolgreichAction {
  readonly type = POST_INCIDENT_UEBERNEHMEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * `payload` holds the error here but the response in the success action, so check `type` before
 * reading it.
 */
export class PostIncidentUebernehmenFehlerAction {
  readonly type = POST_INCIDENT_UEBERNEHMEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentUebernehmenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_UEBERNEHMEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentUebernehmenActions =
  PostIncidentUebernehmenAction | PostIncidentUebernehmenErfolgreichAction | PostIncidentUebernehmenFehlerAction;
