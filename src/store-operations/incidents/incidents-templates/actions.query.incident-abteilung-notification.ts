// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentAbteilungNotification } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for loading the IncidentAbteilungNotification. The
 * load action has no parameters besides optPayload; a successful result carries the notification
 * and a failed one a RequestError. The type strings tell the actions apart at run time, so they
 * must not be shared with other operations.
 */
export const GET_INCIDENT_ABTEILUNG_NOTIFICATION = '[IncidentsModul] GetIncidentAbteilungNotification laden';
export const GET_INCIDENT_ABTEILUNG_NOTIFICATION_AUSFUEHREN =
  '[IncidentsModul] GetIncidentAbteilungNotification ausführen';
export const GET_INCIDENT_ABTEILUNG_NOTIFICATION_ERFOLGREICH =
  '[IncidentsModul] GetIncidentAbteilungNotification laden erfolgreich';
export const GET_INCIDENT_ABTEILUNG_NOTIFICATION_FEHLER =
  '[IncidentsModul] GetIncidentAbteilungNotification Ladefehler';
export const GET_INCIDENT_ABTEILUNG_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentAbteilungNotification nicht ausgeführt (evtl. Offline)';

export class GetIncidentAbteilungNotificationAction {
  readonly type = GET_INCIDENT_ABTEILUNG_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentAbteilungNotificationAusfuehrenAction {
  readonly type = GET_INCIDENT_ABTEILUNG_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Brings the loaded notification itself, so a reducer can store payload directly.
 */
export class GetIncidentAbteilungNotificationErfolgreichAction {
  readonly type = GET_INCIDENT_ABTEILUNG_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: IncidentAbteilungNotification,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is a RequestError here but a notification in the Erfolgreich action. Check type before
 * reading it, so that the compiler narrows to the right one.
 */
export class GetIncidentAbteilungNotificationFehlerAction {
  readonly type = GET_INCIDENT_ABTEILUNG_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no payload and is left out of the union below, so reducers typed with it see only load,
 * success and failure.
 */
export class GetIncidentAbteilungNotificationNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_ABTEILUNG_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentAbteilungNotificationActions =
  | GetIncidentAbteilungNotificationAction
  | GetIncidentAbteilungNotificationErfolgreichAction
  | GetIncidentAbteilungNotificationFehlerAction;
