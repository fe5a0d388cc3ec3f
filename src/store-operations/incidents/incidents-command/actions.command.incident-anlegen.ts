// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBeschreibungRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for creating an incident from an IncidentBeschreibungRequest. Start
 * and execute carry the request alone, and success and failure put a payload in front of it. The
 * type field is what a handler switches on, and it narrows the union at the end to the matching
 * class and so to the matching payload type.
 */
export const POST_INCIDENT_ANLEGEN = '[IncidentsModul] PostIncidentAnlegen laden';
export const POST_INCIDENT_ANLEGEN_AUSFUEHREN = '[IncidentsModul] PostIncidentAnlegen ausführen';
export const POST_INCIDENT_ANLEGEN_ERFOLGREICH = '[IncidentsModul] PostIncidentAnlegen laden erfolgreich';
export const POST_INCIDENT_ANLEGEN_FEHLER = '[IncidentsModul] PostIncidentAnlegen Ladefehler';
export const POST_INCIDENT_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAnlegen nicht ausgeführt (evtl. Offline)';

export class PostIncidentAnlegenAction {
  readonly type = POST_INCIDENT_ANLEGEN;

  constructor(
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has its own type so that asking for the operation and running it can be handled separately;
 * reducers typed with the union below see just the former.
 */
export class PostIncidentAnlegenAusfuehrenAction {
  readonly type = POST_INCIDENT_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is kept because the response is untyped and the submitted description would
 * otherwise not be available here.
 */
export class PostIncidentAnlegenErfolgreichAction {
  readonly type = POST_INCIDENT_ANLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAnlegenFehlerAction {
  readonly type = POST_INCIDENT_ANLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Built with no arguments, it has optPayload null and tells no more than its type.
 */
export class PostIncidentAnlegenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_ANLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAnlegenActions =
  PostIncidentAnlegenAction | PostIncidentAnlegenErfolgreichAction | PostIncidentAnlegenFehlerAction;
