// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for closing an incident. The request enters with the start action, is
 * repeated in the execute action and comes back with the success or failure action, while the
 * not-executed action drops it. The type strings are the only link between these classes and the
 * code that handles them, so each must stay unique.
 */
export const POST_INCIDENT_ABSCHLIESSEN = '[IncidentsModul] PostIncidentAbschliessen laden';
export const POST_INCIDENT_ABSCHLIESSEN_AUSFUEHREN = '[IncidentsModul] PostIncidentAbschliessen ausführen';
export const POST_INCIDENT_ABSCHLIESSEN_ERFOLGREICH = '[IncidentsModul] PostIncidentAbschliessen laden erfolgreich';
export const POST_INCIDENT_ABSCHLIESSEN_FEHLER = '[IncidentsModul] PostIncidentAbschliessen Ladefehler';
export const POST_INCIDENT_ABSCHLIESSEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentAbschliessen nicht ausgeführt (evtl. Offline)';

/**
 * optPayload becomes null when it is left out or passed as undefined, so readers test for null.
 */
export class PostIncidentAbschliessenAction {
  readonly type = POST_INCIDENT_ABSCHLIESSEN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAbschliessenAusfuehrenAction {
  readonly type = POST_INCIDENT_ABSCHLIESSEN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its type string begins with the whole start string and adds "erfolgreich", so types must be
 * compared for equality and not by prefix.
 */
export class PostIncidentAbschliessenErfolgreichAction {
  readonly type = POST_INCIDENT_ABSCHLIESSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentAbschliessenFehlerAction {
  readonly type = POST_INCIDENT_ABSCHLIESSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the union below, so a reducer typed with that union cannot narrow to it.
 */
export class PostIncidentAbschliessenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_ABSCHLIESSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentAbschliessenActions =
  PostIncidentAbschliessenAction | PostIncidentAbschliessenErfolgreichAction | PostIncidentAbschliessenFehlerAction;
