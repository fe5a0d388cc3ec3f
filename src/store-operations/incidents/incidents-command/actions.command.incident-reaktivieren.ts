// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Gives the reactivation of an incident its set of store actions, from the request to the result.
 * The trigger and the execute variant differ just in their `type`, while success and failure put
 * the result in front of the same request. The union at the end covers the trigger and these two
 * results, so the execute and not-executed actions stay outside a reducer typed with it.
 */
export const POST_INCIDENT_REAKTIVIEREN = '[IncidentsModul] PostIncidentReaktivieren laden';
export const POST_INCIDENT_REAKTIVIEREN_AUSFUEHREN = '[IncidentsModul] PostIncidentReaktivieren ausführen';
export const POST_INCIDENT_REAKTIVIEREN_ERFOLGREICH = '[IncidentsModul] PostIncidentReaktivieren laden erfolgreich';
export const POST_INCIDENT_REAKTIVIEREN_FEHLER = '[IncidentsModul] PostIncidentReaktivieren Ladefehler';
export const POST_INCIDENT_REAKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentReaktivieren nicht ausgeführt (evtl. Offline)';

export class PostIncidentReaktivierenAction {
  readonly type = POST_INCIDENT_REAKTIVIEREN;

  /**
   * The request is stored by reference, not copied, so changing the object after creating the
   * action also changes what its handlers see.
   */
  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentReaktivierenAusfuehrenAction {
  readonly type = POST_INCIDENT_REAKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentReaktivierenErfolgreichAction {
  readonly type = POST_INCIDENT_REAKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error is typed, unlike the unknown success payload, so checking `type` in a reducer also
 * gives typed access to `payload`.
 */
export class PostIncidentReaktivierenFehlerAction {
  readonly type = POST_INCIDENT_REAKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentReaktivierenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_REAKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentReaktivierenActions =
  PostIncidentReaktivierenAction | PostIncidentReaktivierenErfolgreichAction | PostIncidentReaktivierenFehlerAction;
