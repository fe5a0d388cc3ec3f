// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentMeldungRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for updating a Meldung of an incident. Updating, removing and
 * recording a Meldung all use IncidentMeldungRequest, so the type string is what separates the
 * three operations. Within this one, the request runs through start, execute, success and failure,
 * and the last two add the response or the error in front.
 */
export const POST_INCIDENT_MELDUNG_AKTUALISIEREN = '[IncidentsModul] PostIncidentMeldungAktualisieren laden';
export const POST_INCIDENT_MELDUNG_AKTUALISIEREN_AUSFUEHREN =
  '[IncidentsModul] PostIncidentMeldungAktualisieren ausführen';
export const POST_INCIDENT_MELDUNG_AKTUALISIEREN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentMeldungAktualisieren laden erfolgreich';
export const POST_INCIDENT_MELDUNG_AKTUALISIEREN_FEHLER =
  '[IncidentsModul] PostIncidentMeldungAktualisieren Ladefehler';
export const POST_INCIDENT_MELDUNG_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentMeldungAktualisieren nicht ausgeführt (evtl. Offline)';

/**
 * Use the exported constant when matching this type, as the string itself contains both the
 * operation name and the stage and must agree exactly.
 */
export class PostIncidentMeldungAktualisierenAction {
  readonly type = POST_INCIDENT_MELDUNG_AKTUALISIEREN;

  constructor(
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentMeldungAktualisierenAusfuehrenAction {
  readonly type = POST_INCIDENT_MELDUNG_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that wants the new content can take it from the repeated request, because the response
 * is unknown.
 */
export class PostIncidentMeldungAktualisierenErfolgreichAction {
  readonly type = POST_INCIDENT_MELDUNG_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * In the union below, checking type for this class turns payload from unknown into RequestError.
 */
export class PostIncidentMeldungAktualisierenFehlerAction {
  readonly type = POST_INCIDENT_MELDUNG_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentMeldungRequest: IncidentMeldungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a failure action, so a handler for failures does not receive it by matching type.
 */
export class PostIncidentMeldungAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_MELDUNG_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentMeldungAktualisierenActions =
  | PostIncidentMeldungAktualisierenAction
  | PostIncidentMeldungAktualisierenErfolgreichAction
  | PostIncidentMeldungAktualisierenFehlerAction;
