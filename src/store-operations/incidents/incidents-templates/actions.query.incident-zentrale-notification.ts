// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentZentraleNotification } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Describes one query for an IncidentZentraleNotification as a set of store actions. A caller
 * dispatches the load action, the matching effect makes the request, and the outcome comes back as
 * a success action with the data or an error action with a RequestError. The optPayload given at
 * the start travels into either outcome. The execute and not-executed actions stand outside the
 * exported union, so a reducer typed with that union cannot narrow to them.
 */
export const GET_INCIDENT_ZENTRALE_NOTIFICATION = '[IncidentsModul] GetIncidentZentraleNotification laden';
export const GET_INCIDENT_ZENTRALE_NOTIFICATION_AUSFUEHREN =
  '[IncidentsModul] GetIncidentZentraleNotification ausführen';
export const GET_INCIDENT_ZENTRALE_NOTIFICATION_ERFOLGREICH =
  '[IncidentsModul] GetIncidentZentraleNotification laden erfolgreich';
export const GET_INCIDENT_ZENTRALE_NOTIFICATION_FEHLER = '[IncidentsModul] GetIncidentZentraleNotification Ladefehler';
export const GET_INCIDENT_ZENTRALE_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentZentraleNotification nicht ausgeführt (evtl. Offline)';

export class GetIncidentZentraleNotificationAction {
  /**
   * readonly keeps the literal type of the constant; as a mutable field it would widen to string,
   * and the union could no longer be narrowed by type.
   */
  readonly type = GET_INCIDENT_ZENTRALE_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentZentraleNotificationAusfuehrenAction {
  readonly type = GET_INCIDENT_ZENTRALE_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentZentraleNotificationErfolgreichAction {
  readonly type = GET_INCIDENT_ZENTRALE_NOTIFICATION_ERFOLGREICH;

  /**
   * The result is required and comes first, while optPayload falls back to null.
   */
  constructor(
    readonly payload: IncidentZentraleNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentZentraleNotificationFehlerAction {
  readonly type = GET_INCIDENT_ZENTRALE_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentZentraleNotificationNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_ZENTRALE_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentZentraleNotificationActions =
  | GetIncidentZentraleNotificationAction
  | GetIncidentZentraleNotificationErfolgreichAction
  | GetIncidentZentraleNotificationFehlerAction;
