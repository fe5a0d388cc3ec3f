// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentFunkprotokollRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for creating an incident from a Funkprotokoll. The
 * IncidentFunkprotokollRequest goes in with the start action and stays attached through execution,
 * success and failure. All the type strings share the operation name and differ in their ending,
 * which marks the stage and separates this way of creating an incident from the other create
 * operations.
 */
export const POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL = '[IncidentsModul] PostIncidentAnlegenAusFunkprotokoll laden';
export const POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_AUSFUEHREN =
  '[IncidentsModul] PostIncidentAnlegenAusFunkprotokoll ausführen';
export const POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_ERFOLGREICH =
  '[IncidentsModul] PostIncidentAnlegenAusFunkprotokoll laden erfolgreich';
export const POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_FEHLER =
  '[IncidentsModul] PostIncidentAnlegenAusFunkprotokoll Ladefehler';
export const POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAnlegenAusFunkprotokoll nicht ausgeführt (evtl. Offline)';

/**
 * Member of the union below, so a reducer can react as soon as the operation is requested, for
 * example before a result exists.
 */
export class PostIncidentAnlegenAusFunkprotokollAction {
  readonly type = POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL;

  constructor(
    readonly incidentFunkprotokollRequest: IncidentFunkprotokollRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAnlegenAusFunkprotokollAusfuehrenAction {
  readonly type = POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_AUSFUEHREN;

  constructor(
    readonly incidentFunkprotokollRequest: IncidentFunkprotokollRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is typed unknown, so an id or other field of the created incident can be read only
 * after a check or cast.
 */
export class PostIncidentAnlegenAusFunkprotokollErfolgreichAction {
  readonly type = POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentFunkprotokollRequest: IncidentFunkprotokollRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same argument order as success, with a RequestError in first place.
 */
export class PostIncidentAnlegenAusFunkprotokollFehlerAction {
  readonly type = POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentFunkprotokollRequest: IncidentFunkprotokollRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Any context for this outcome, such as which protocol was meant, has to be supplied through
 * optPayload, since the request is absent.
 */
export class PostIncidentAnlegenAusFunkprotokollNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_ANLEGEN_AUS_FUNKPROTOKOLL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAnlegenAusFunkprotokollActions =
  | PostIncidentAnlegenAusFunkprotokollAction
  | PostIncidentAnlegenAusFunkprotokollErfolgreichAction
  | PostIncidentAnlegenAusFunkprotokollFehlerAction;
