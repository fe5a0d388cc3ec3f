// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Holds the store actions for the Pinnwand deactivation of an incident. The request type is the
 * same as for activation and no on/off flag is added here, so the direction lies entirely in which
 * action class is dispatched. For a reducer the command starts with the trigger and ends in
 * success or failure, both of which carry the request along.
 */
export const POST_INCIDENT_PINNWAND_DEAKTIVIEREN = '[IncidentsModul] PostIncidentPinnwandDeaktivieren laden';
export const POST_INCIDENT_PINNWAND_DEAKTIVIEREN_AUSFUEHREN =
  '[IncidentsModul] PostIncidentPinnwandDeaktivieren ausführen';
export const POST_INCIDENT_PINNWAND_DEAKTIVIEREN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentPinnwandDeaktivieren laden erfolgreich';
export const POST_INCIDENT_PINNWAND_DEAKTIVIEREN_FEHLER =
  '[IncidentsModul] PostIncidentPinnwandDeaktivieren Ladefehler';
export const POST_INCIDENT_PINNWAND_DEAKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentPinnwandDeaktivieren nicht ausgeführt (evtl. Offline)';

export class PostIncidentPinnwandDeaktivierenAction {
  readonly type = POST_INCIDENT_PINNWAND_DEAKTIVIEREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentPinnwandDeaktivierenAusfuehrenAction {
  readonly type = POST_INCIDENT_PINNWAND_DEAKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * `payload` is unknown, so the compiler accepts any value as the first argument, and a consumer
 * must narrow it before use. The result comes first, the request second.
 */
export class PostIncidentPinnwandDeaktivierenErfolgreichAction {
  readonly type = POST_INCIDENT_PINNWAND_DEAKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentPinnwandDeaktivierenFehlerAction {
  /**
   * `readonly` keeps the literal string type; a mutable field would widen to string, and the union
   * below could no longer be narrowed on `type`.
   */
  readonly type = POST_INCIDENT_PINNWAND_DEAKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentPinnwandDeaktivierenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_PINNWAND_DEAKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentPinnwandDeaktivierenActions =
  | PostIncidentPinnwandDeaktivierenAction
  | PostIncidentPinnwandDeaktivierenErfolgreichAction
  | PostIncidentPinnwandDeaktivierenFehlerAction;
