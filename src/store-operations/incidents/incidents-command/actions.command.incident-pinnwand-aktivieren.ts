// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Models the Pinnwand activation of an incident as plain store actions that hold data and no
 * logic. The trigger and its execute variant carry the request; the outcome comes as a success or
 * failure action that adds a payload, or as a not-executed action with just the optional payload.
 * Both imports are type-only, so these classes add no run-time dependency on the client or the
 * store library.
 */
export const POST_INCIDENT_PINNWAND_AKTIVIEREN = '[IncidentsModul] PostIncidentPinnwandAktivieren laden';
export const POST_INCIDENT_PINNWAND_AKTIVIEREN_AUSFUEHREN = '[IncidentsModul] PostIncidentPinnwandAktivieren ausführen';
export const POST_INCIDENT_PINNWAND_AKTIVIEREN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentPinnwandAktivieren laden erfolgreich';
export const POST_INCIDENT_PINNWAND_AKTIVIEREN_FEHLER = '[IncidentsModul] PostIncidentPinnwandAktivieren Ladefehler';
export const POST_INCIDENT_PINNWAND_AKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentPinnwandAktivieren nicht ausgeführt (evtl. Offline)';

export class PostIncidentPinnwandAktivierenAction {
  readonly type = POST_INCIDENT_PINNWAND_AKTIVIEREN;

  /**
   * Omitting `optPayload` or passing undefined gives null, so code reading the field should test
   * for null.
   */
  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentPinnwandAktivierenAusfuehrenAction {
  readonly type = POST_INCIDENT_PINNWAND_AKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentPinnwandAktivierenErfolgreichAction {
  readonly type = POST_INCIDENT_PINNWAND_AKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentPinnwandAktivierenFehlerAction {
  readonly type = POST_INCIDENT_PINNWAND_AKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request, so a handler that must know which one was skipped needs that information in
 * `optPayload`.
 */
export class PostIncidentPinnwandAktivierenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_PINNWAND_AKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentPinnwandAktivierenActions =
  | PostIncidentPinnwandAktivierenAction
  | PostIncidentPinnwandAktivierenErfolgreichAction
  | PostIncidentPinnwandAktivierenFehlerAction;
