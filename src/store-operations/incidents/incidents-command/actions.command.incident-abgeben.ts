// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for handing over an incident, from the request through to its
 * outcome. The start and execute actions hold the IncidentRequest, and success and failure hold it
 * again after their payload. The closing union admits only start, success and failure, so code
 * typed with it does not see the execute and not-executed stages.
 */
export const POST_INCIDENT_ABGEBEN = '[IncidentsModul] PostIncidentAbgeben laden';
export const POST_INCIDENT_ABGEBEN_AUSFUEHREN = '[IncidentsModul] PostIncidentAbgeben ausführen';
export const POST_INCIDENT_ABGEBEN_ERFOLGREICH = '[IncidentsModul] PostIncidentAbgeben laden erfolgreich';
export const POST_INCIDENT_ABGEBEN_FEHLER = '[IncidentsModul] PostIncidentAbgeben Ladefehler';
export const POST_INCIDENT_ABGEBEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAbgeben nicht ausgeführt (evtl. Offline)';

export class PostIncidentAbgebenAction {
  readonly type = POST_INCIDENT_ABGEBEN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally equal to the start action apart from type, so handlers must compare type and not
 * the shape of the object.
 */
export class PostIncidentAbgebenAusfuehrenAction {
  readonly type = POST_INCIDENT_ABGEBEN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAbgebenErfolgreichAction {
  readonly type = POST_INCIDENT_ABGEBEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is a RequestError here but unknown on success; checking type first gives the right one.
 */
export class PostIncidentAbgebenFehlerAction {
  readonly type = POST_INCIDENT_ABGEBEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without optPayload this action says only that the call did not run, not for which incident.
 */
export class PostIncidentAbgebenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_ABGEBEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAbgebenActions =
  PostIncidentAbgebenAction | PostIncidentAbgebenErfolgreichAction | PostIncidentAbgebenFehlerAction;
