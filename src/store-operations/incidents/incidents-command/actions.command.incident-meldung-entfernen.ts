// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentMeldungRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for removing a Meldung from an incident. The request shape is shared
 * with the operations that record and update a Meldung, so an action's meaning rests on its type.
 * The outcome is one of three separate classes, of which success and failure name the request
 * again and the not-executed one does not.
 */
export const POST_INCIDENT_MELDUNG_ENTFERNEN = '[IncidentsModul] PostIncidentMeldungEntfernen laden';
export const POST_INCIDENT_MELDUNG_ENTFERNEN_AUSFUEHREN = '[IncidentsModul] PostIncidentMeldungEntfernen ausführen';
export const POST_INCIDENT_MELDUNG_ENTFERNEN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentMeldungEntfernen laden erfolgreich';
export const POST_INCIDENT_MELDUNG_ENTFERNEN_FEHLER = '[IncidentsModul] PostIncidentMeldungEntfernen Ladefehler';
export const POST_INCIDENT_MELDUNG_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentMeldungEntfernen nicht ausgeführt (evtl. Offline)';

export class PostIncidentMeldungEntfernenAction {
  readonly type = POST_INCIDENT_MELDUNG_ENTFERNEN;

  constructor(
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Excluded from the union below, so adding a case for it in a reducer typed with that union is a
 * type error.
 */
export class PostIncidentMeldungEntfernenAusfuehrenAction {
  readonly type = POST_INCIDENT_MELDUNG_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request identifies what was asked to be removed; without it the untyped payload would be the
 * only clue.
 */
export class PostIncidentMeldungEntfernenErfolgreichAction {
  readonly type = POST_INCIDENT_MELDUNG_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentMeldungEntfernenFehlerAction {
  readonly type = POST_INCIDENT_MELDUNG_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * State changed early on the start action cannot be undone from this action alone, because it does
 * not repeat the request.
 */
export class PostIncidentMeldungEntfernenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_MELDUNG_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentMeldungEntfernenActions =
  | PostIncidentMeldungEntfernenAction
  | PostIncidentMeldungEntfernenErfolgreichAction
  | PostIncidentMeldungEntfernenFehlerAction;
