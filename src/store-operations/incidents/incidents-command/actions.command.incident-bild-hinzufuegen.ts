// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBildRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for adding an image to an incident. They share IncidentBildRequest
 * with the removal operation and are kept apart by their type strings. The request is handed on by
 * reference from constructor argument to field, so changing the object afterwards would also
 * change what the action holds.
 */
export const POST_INCIDENT_BILD_HINZUFUEGEN = '[IncidentsModul] PostIncidentBildHinzufuegen laden';
export const POST_INCIDENT_BILD_HINZUFUEGEN_AUSFUEHREN = '[IncidentsModul] PostIncidentBildHinzufuegen ausführen';
export const POST_INCIDENT_BILD_HINZUFUEGEN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentBildHinzufuegen laden erfolgreich';
export const POST_INCIDENT_BILD_HINZUFUEGEN_FEHLER = '[IncidentsModul] PostIncidentBildHinzufuegen Ladefehler';
export const POST_INCIDENT_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentBildHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostIncidentBildHinzufuegenAction {
  readonly type = POST_INCIDENT_BILD_HINZUFUEGEN;

  constructor(
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the request of the start action under a different type, outside the union that reducers
 * use.
 */
export class PostIncidentBildHinzufuegenAusfuehrenAction {
  readonly type = POST_INCIDENT_BILD_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its type string starts with the full text of the start type, so a prefix test for the start
 * action would match this one too.
 */
export class PostIncidentBildHinzufuegenErfolgreichAction {
  readonly type = POST_INCIDENT_BILD_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeping the request beside the error lets a handler tell which of several additions failed.
 */
export class PostIncidentBildHinzufuegenFehlerAction {
  readonly type = POST_INCIDENT_BILD_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * optPayload is the only data, and it is null by default.
 */
export class PostIncidentBildHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentBildHinzufuegenActions =
  | PostIncidentBildHinzufuegenAction
  | PostIncidentBildHinzufuegenErfolgreichAction
  | PostIncidentBildHinzufuegenFehlerAction;
