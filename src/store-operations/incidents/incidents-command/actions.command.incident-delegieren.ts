// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentDelegationRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for delegating an incident. The IncidentDelegationRequest travels
 * with every stage except the not-executed one, so the delegation can be read from the success or
 * failure action directly. The readonly fields block reassignment at compile time but do not
 * freeze the request object they point to.
 */
export const POST_INCIDENT_DELEGIEREN = '[IncidentsModul] PostIncidentDelegieren laden';
export const POST_INCIDENT_DELEGIEREN_AUSFUEHREN = '[IncidentsModul] PostIncidentDelegieren ausführen';
export const POST_INCIDENT_DELEGIEREN_ERFOLGREICH = '[IncidentsModul] PostIncidentDelegieren laden erfolgreich';
export const POST_INCIDENT_DELEGIEREN_FEHLER = '[IncidentsModul] PostIncidentDelegieren Ladefehler';
export const POST_INCIDENT_DELEGIEREN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentDelegieren nicht ausgeführt (evtl. Offline)';

/**
 * optPayload is unknown and not tied to the request; a handler has to check its type before it
 * reads anything from it.
 */
export class PostIncidentDelegierenAction {
  readonly type = POST_INCIDENT_DELEGIEREN;

  constructor(
    readonly incidentDelegationRequest: IncidentDelegationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentDelegierenAusfuehrenAction {
  readonly type = POST_INCIDENT_DELEGIEREN_AUSFUEHREN;

  constructor(
    readonly incidentDelegationRequest: IncidentDelegationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes two required arguments, where start and execute take one, with the response ahead of the
 * request.
 */
export class PostIncidentDelegierenErfolgreichAction {
  readonly type = POST_INCIDENT_DELEGIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentDelegationRequest: IncidentDelegationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentDelegierenFehlerAction {
  readonly type = POST_INCIDENT_DELEGIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentDelegationRequest: IncidentDelegationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Covers a call that did not run, possibly for lack of a connection according to its type string,
 * so no RequestError exists to pass along.
 */
export class PostIncidentDelegierenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_DELEGIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentDelegierenActions =
  PostIncidentDelegierenAction | PostIncidentDelegierenErfolgreichAction | PostIncidentDelegierenFehlerAction;
