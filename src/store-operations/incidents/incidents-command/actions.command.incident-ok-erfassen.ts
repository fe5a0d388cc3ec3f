// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for one incident command: a trigger with the request, an execute
 * variant with the same data, and the outcomes success, failure and not executed. The string
 * constants are the discriminants that handlers match on, so their values must stay unique across
 * the store. Success and failure repeat the request beside the result, so a reducer can tell what
 * they answer without remembering the trigger.
 */
export const POST_INCIDENT_OK_ERFASSEN = '[IncidentsModul] PostIncidentOkErfassen laden';
export const POST_INCIDENT_OK_ERFASSEN_AUSFUEHREN = '[IncidentsModul] PostIncidentOkErfassen ausführen';
export const POST_INCIDENT_OK_ERFASSEN_ERFOLGREICH = '[IncidentsModul] PostIncidentOkErfassen laden erfolgreich';
export const POST_INCIDENT_OK_ERFASSEN_FEHLER = '[IncidentsModul] PostIncidentOkErfassen Ladefehler';
export const POST_INCIDENT_OK_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentOkErfassen nicht ausgeführt (evtl. Offline)';

export class PostIncidentOkErfassenAction {
  readonly type = POST_INCIDENT_OK_ERFASSEN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the trigger, so a handler has to go by `type` to tell the two apart. It
 * is left out of the union below, so a reducer typed with that union does not handle it.
 */
export class PostIncidentOkErfassenAusfuehrenAction {
  readonly type = POST_INCIDENT_OK_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentOkErfassenErfolgreichAction {
  readonly type = POST_INCIDENT_OK_ERFASSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentOkErfassenFehlerAction {
  readonly type = POST_INCIDENT_OK_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentOkErfassenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_OK_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentOkErfassenActions =
  PostIncidentOkErfassenAction | PostIncidentOkErfassenErfolgreichAction | PostIncidentOkErfassenFehlerAction;
