// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentAnlegen2Request } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for the create operation that takes an IncidentAnlegen2Request. Its
 * type strings differ from those of the operation without the "2" by that one digit, which is
 * enough to keep the two flows apart because types are compared as whole strings. The request
 * accompanies the start, execute, success and failure stages.
 */
export const POST_INCIDENT_ANLEGEN2 = '[IncidentsModul] PostIncidentAnlegen2 laden';
export const POST_INCIDENT_ANLEGEN2_AUSFUEHREN = '[IncidentsModul] PostIncidentAnlegen2 ausführen';
export const POST_INCIDENT_ANLEGEN2_ERFOLGREICH = '[IncidentsModul] PostIncidentAnlegen2 laden erfolgreich';
export const POST_INCIDENT_ANLEGEN2_FEHLER = '[IncidentsModul] PostIncidentAnlegen2 Ladefehler';
export const POST_INCIDENT_ANLEGEN2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAnlegen2 nicht ausgeführt (evtl. Offline)';

export class PostIncidentAnlegen2Action {
  readonly type = POST_INCIDENT_ANLEGEN2;

  constructor(
    readonly incidentAnlegen2Request: IncidentAnlegen2Request,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Assigning a start action to this type fails to compile although the fields agree, because the
 * literal types of type differ.
 */
export class PostIncidentAnlegen2AusfuehrenAction {
  readonly type = POST_INCIDENT_ANLEGEN2_AUSFUEHREN;

  constructor(
    readonly incidentAnlegen2Request: IncidentAnlegen2Request,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAnlegen2ErfolgreichAction {
  readonly type = POST_INCIDENT_ANLEGEN2_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentAnlegen2Request: IncidentAnlegen2Request,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is required, so a failure cannot be constructed without a RequestError.
 */
export class PostIncidentAnlegen2FehlerAction {
  readonly type = POST_INCIDENT_ANLEGEN2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentAnlegen2Request: IncidentAnlegen2Request,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither success nor failure: it has no payload field, and code that waits for an outcome through
 * the union below will not be told of it.
 */
export class PostIncidentAnlegen2NichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_ANLEGEN2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAnlegen2Actions =
  PostIncidentAnlegen2Action | PostIncidentAnlegen2ErfolgreichAction | PostIncidentAnlegen2FehlerAction;
