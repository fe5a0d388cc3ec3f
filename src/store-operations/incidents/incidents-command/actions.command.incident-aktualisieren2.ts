// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentAktualisieren2Request } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for the update operation that takes an IncidentAktualisieren2Request.
 * It mirrors the stages of the operation without the "2" but has its own request type and its own
 * strings, so an action of one does not match a handler of the other. Start, success and failure
 * form the union for reducers; execute and not executed stand outside it.
 */
export const POST_INCIDENT_AKTUALISIEREN2 = '[IncidentsModul] PostIncidentAktualisieren2 laden';
export const POST_INCIDENT_AKTUALISIEREN2_AUSFUEHREN = '[IncidentsModul] PostIncidentAktualisieren2 ausführen';
export const POST_INCIDENT_AKTUALISIEREN2_ERFOLGREICH = '[IncidentsModul] PostIncidentAktualisieren2 laden erfolgreich';
export const POST_INCIDENT_AKTUALISIEREN2_FEHLER = '[IncidentsModul] PostIncidentAktualisieren2 Ladefehler';
export const POST_INCIDENT_AKTUALISIEREN2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAktualisieren2 nicht ausgeführt (evtl. Offline)';

export class PostIncidentAktualisieren2Action {
  readonly type = POST_INCIDENT_AKTUALISIEREN2;

  constructor(
    readonly incidentAktualisieren2Request: IncidentAktualisieren2Request,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the request itself, so its handler does not need the earlier start action to know what to
 * send.
 */
export class PostIncidentAktualisieren2AusfuehrenAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN2_AUSFUEHREN;

  constructor(
    readonly incidentAktualisieren2Request: IncidentAktualisieren2Request,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAktualisieren2ErfolgreichAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN2_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentAktualisieren2Request: IncidentAktualisieren2Request,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The failed request comes along with the error, which gives a handler what it needs to build a
 * new start action from the same data.
 */
export class PostIncidentAktualisieren2FehlerAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentAktualisieren2Request: IncidentAktualisieren2Request,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action: there is no error object to read here, just optPayload or
 * null.
 */
export class PostIncidentAktualisieren2NichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAktualisieren2Actions =
  | PostIncidentAktualisieren2Action
  | PostIncidentAktualisieren2ErfolgreichAction
  | PostIncidentAktualisieren2FehlerAction;
