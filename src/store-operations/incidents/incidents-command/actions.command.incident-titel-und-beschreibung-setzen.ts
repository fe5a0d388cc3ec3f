// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentBeschreibungRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Carries a change of an incident's title and description through the store as a group of
 * data-only actions. The request travels in the trigger and comes back in the success or failure
 * action, next to the response or the error. `optPayload` is extra data from the dispatcher that
 * every action here can hold. A not-executed command has its own action, so it can be told apart
 * from a request that failed.
 */
export const POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN =
  '[IncidentsModul] PostIncidentTitelUndBeschreibungSetzen laden';
export const POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_AUSFUEHREN =
  '[IncidentsModul] PostIncidentTitelUndBeschreibungSetzen ausführen';
export const POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentTitelUndBeschreibungSetzen laden erfolgreich';
export const POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_FEHLER =
  '[IncidentsModul] PostIncidentTitelUndBeschreibungSetzen Ladefehler';
export const POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentTitelUndBeschreibungSetzen nicht ausgeführt (evtl. Offline)';

export class PostIncidentTitelUndBeschreibungSetzenAction {
  readonly type = POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN;

  /**
   * The parameter name is also the public field name, and it differs from the `incidentRequest`
   * used by other incident commands. Code that destructures the action depends on it, so a rename
   * has to reach those places too.
   */
  constructor(
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentTitelUndBeschreibungSetzenAusfuehrenAction {
  readonly type = POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_AUSFUEHREN;

  constructor(
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentTitelUndBeschreibungSetzenErfolgreichAction {
  readonly type = POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentTitelUndBeschreibungSetzenFehlerAction {
  readonly type = POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentBeschreibungRequest: IncidentBeschreibungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The sole constructor argument is unknown, so a request passed here by mistake would compile and
 * end up in `optPayload`.
 */
export class PostIncidentTitelUndBeschreibungSetzenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_TITEL_UND_BESCHREIBUNG_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentTitelUndBeschreibungSetzenActions =
  | PostIncidentTitelUndBeschreibungSetzenAction
  | PostIncidentTitelUndBeschreibungSetzenErfolgreichAction
  | PostIncidentTitelUndBeschreibungSetzenFehlerAction;
