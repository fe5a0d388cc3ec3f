// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBildRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for removing an image from an incident. The request has the same type
 * as the one for adding an image, so nothing in the data tells removal from addition; the type
 * string alone decides. Start, success and failure are grouped for reducers, while the execute and
 * not-executed actions are kept out of that group.
 */
export const POST_INCIDENT_BILD_ENTFERNEN = '[IncidentsModul] PostIncidentBildEntfernen laden';
export const POST_INCIDENT_BILD_ENTFERNEN_AUSFUEHREN = '[IncidentsModul] PostIncidentBildEntfernen ausführen';
export const POST_INCIDENT_BILD_ENTFERNEN_ERFOLGREICH = '[IncidentsModul] PostIncidentBildEntfernen laden erfolgreich';
export const POST_INCIDENT_BILD_ENTFERNEN_FEHLER = '[IncidentsModul] PostIncidentBildEntfernen Ladefehler';
export const POST_INCIDENT_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentBildEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Carries an IncidentBildRequest that would equally fit the add operation, so choosing the wrong
 * class here compiles without complaint.
 */
export class PostIncidentBildEntfernenAction {
  readonly type = POST_INCIDENT_BILD_ENTFERNEN;

  constructor(
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentBildEntfernenAusfuehrenAction {
  readonly type = POST_INCIDENT_BILD_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The image concerned is found through the repeated request; payload is unknown and promises
 * nothing about its content.
 */
export class PostIncidentBildEntfernenErfolgreichAction {
  readonly type = POST_INCIDENT_BILD_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentBildEntfernenFehlerAction {
  readonly type = POST_INCIDENT_BILD_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentBildRequest: IncidentBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no IncidentBildRequest, so a handler cannot tell from it which image was left in place
 * unless optPayload says so.
 */
export class PostIncidentBildEntfernenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentBildEntfernenActions =
  PostIncidentBildEntfernenAction | PostIncidentBildEntfernenErfolgreichAction | PostIncidentBildEntfernenFehlerAction;
