// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentRequest } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action objects for recording that an incident is not OK. It takes the same
 * IncidentRequest as handing over or closing an incident, so the class chosen, and not the data,
 * decides what is asked for. Note that "NichtOk" belongs to the operation name, whereas the ending
 * "nicht ausgeführt" marks a stage.
 */
export const POST_INCIDENT_NICHT_OK_ERFASSEN = '[IncidentsModul] PostIncidentNichtOkErfassen laden';
export const POST_INCIDENT_NICHT_OK_ERFASSEN_AUSFUEHREN = '[IncidentsModul] PostIncidentNichtOkErfassen ausführen';
export const POST_INCIDENT_NICHT_OK_ERFASSEN_ERFOLGREICH =
  '[IncidentsModul] PostIncidentNichtOkErfassen laden erfolgreich';
export const POST_INCIDENT_NICHT_OK_ERFASSEN_FEHLER = '[IncidentsModul] PostIncidentNichtOkErfassen Ladefehler';
export const POST_INCIDENT_NICHT_OK_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] PostIncidentNichtOkErfassen nicht ausgeführt (evtl. Offline)';

export class PostIncidentNichtOkErfassenAction {
  readonly type = POST_INCIDENT_NICHT_OK_ERFASSEN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostIncidentNichtOkErfassenAusfuehrenAction {
  readonly type = POST_INCIDENT_NICHT_OK_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Means that the recording succeeded, not that the incident is OK; the operation name and the
 * outcome have to be read separately.
 */
export class PostIncidentNichtOkErfassenErfolgreichAction {
  readonly type = POST_INCIDENT_NICHT_OK_ERFASSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports that the call itself failed, with its RequestError, and says nothing about the state of
 * the incident.
 */
export class PostIncidentNichtOkErfassenFehlerAction {
  readonly type = POST_INCIDENT_NICHT_OK_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly incidentRequest: IncidentRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stands outside the union below, so a loading flag set on the start action needs another way to
 * be reset in this case.
 */
export class PostIncidentNichtOkErfassenNichtAusgefuehrtAction {
  readonly type = POST_INCIDENT_NICHT_OK_ERFASSEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostIncidentNichtOkErfassenActions =
  | PostIncidentNichtOkErfassenAction
  | PostIncidentNichtOkErfassenErfolgreichAction
  | PostIncidentNichtOkErfassenFehlerAction;
