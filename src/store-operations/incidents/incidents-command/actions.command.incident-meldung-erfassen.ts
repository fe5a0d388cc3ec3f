// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentMeldungRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for recording a Meldung on an incident. One IncidentMeldungRequest is
 * carried from the start action to the success or failure action, so the handlers need no shared
 * store of pending calls. Reducers are offered start, success and failure as a union that can be
 * told apart by type.
 */
export const POST_INCIDENT_MELDUNG_ERFASSEN = '[IncidentsModul] PostIncidentMeldungErfassen laden';
export const POST_INCIDENT_MELDUNG_ERFASSEN_AUSFUEHREN = '[IncidentsModul] PostIncidentMeldungErfassen ausführen';
export const POST_INCIDENT_MELDUNG_ERFASSEN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentMeldungErfassen laden erfolgreich';
export const POST_INCIDENT_MELDUNG_ERFASSEN_FEHLER = '[IncidentsModul] PostIncidentMeldungErfassen Ladefehler';
export const POST_INCIDENT_MELDUNG_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentMeldungErfassen nicht ausgeführt (evtl. Offline)';

export class PostIncidentMeldungErfassenAction {
  readonly type = POST_INCIDENT_MELDUNG_ERFASSEN;

  constructor(
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Identical in fields to the start action, yet a distinct type, so handling one never triggers a
 * case written for the other.
 */
export class PostIncidentMeldungErfassenAusfuehrenAction {
  readonly type = POST_INCIDENT_MELDUNG_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentMeldungErfassenErfolgreichAction {
  readonly type = POST_INCIDENT_MELDUNG_ERFASSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds both the error and the Meldung data that was sent, which is enough to show the cause and
 * offer the same input again.
 */
export class PostIncidentMeldungErfassenFehlerAction {
  readonly type = POST_INCIDENT_MELDUNG_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Passing the request as the first argument here would compile, but it would end up in optPayload.
 */
export class PostIncidentMeldungErfassenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_MELDUNG_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentMeldungErfassenActions =
  | PostIncidentMeldungErfassenAction
  | PostIncidentMeldungErfassenErfolgreichAction
  | PostIncidentMeldungErfassenFehlerAction;
