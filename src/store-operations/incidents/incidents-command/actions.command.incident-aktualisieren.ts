// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentAktualisierenRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for updating an incident with an IncidentAktualisierenRequest. The
 * same request object type passes through the start, execute, success and failure stages, so each
 * of those can be handled on its own. A call that was not executed is reported by a separate
 * action, apart from failure, and carries no RequestError.
 */
export const POST_INCIDENT_AKTUALISIEREN = '[IncidentsModul] PostIncidentAktualisieren laden';
export const POST_INCIDENT_AKTUALISIEREN_AUSFUEHREN = '[IncidentsModul] PostIncidentAktualisieren ausführen';
export const POST_INCIDENT_AKTUALISIEREN_ERFOLGREICH = '[IncidentsModul] PostIncidentAktualisieren laden erfolgreich';
export const POST_INCIDENT_AKTUALISIEREN_FEHLER = '[IncidentsModul] PostIncidentAktualisieren Ladefehler';
export const POST_INCIDENT_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAktualisieren nicht ausgeführt (evtl. Offline)';

/**
 * The type string differs from that of the sibling operation only by the "2" after
 * "Aktualisieren", so the constant is a safer reference than a retyped string.
 */
export class PostIncidentAktualisierenAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN;

  constructor(
    readonly incidentAktualisierenRequest: IncidentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAktualisierenAusfuehrenAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly incidentAktualisierenRequest: IncidentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The constructor takes the response before the request. As payload is unknown, the compiler
 * accepts any value there, including a request passed in the wrong place.
 */
export class PostIncidentAktualisierenErfolgreichAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentAktualisierenRequest: IncidentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAktualisierenFehlerAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentAktualisierenRequest: IncidentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The single constructor argument is optPayload, not a request as in the other classes.
 */
export class PostIncidentAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAktualisierenActions =
  PostIncidentAktualisierenAction | PostIncidentAktualisierenErfolgreichAction | PostIncidentAktualisierenFehlerAction;
