// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentDelegationNotification } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for loading the IncidentDelegationNotification. A
 * load starts with an action that holds only optPayload and ends with one that holds the
 * notification or a RequestError. Because the load names no key, two results can be told apart
 * only by what the caller put into optPayload.
 */
export const GET_INCIDENT_DELEGATION_NOTIFICATION = '[IncidentsModul] GetIncidentDelegationNotification laden';
export const GET_INCIDENT_DELEGATION_NOTIFICATION_AUSFUEHREN =
  '[IncidentsModul] GetIncidentDelegationNotification ausführen';
export const GET_INCIDENT_DELEGATION_NOTIFICATION_ERFOLGREICH =
  '[IncidentsModul] GetIncidentDelegationNotification laden erfolgreich';
export const GET_INCIDENT_DELEGATION_NOTIFICATION_FEHLER =
  '[IncidentsModul] GetIncidentDelegationNotification Ladefehler';
export const GET_INCIDENT_DELEGATION_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentDelegationNotification nicht ausgeführt (evtl. Offline)';

export class GetIncidentDelegationNotificationAction {
  readonly type = GET_INCIDENT_DELEGATION_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Shares its shape with the load action, so type is the one thing that separates the two.
 */
export class GetIncidentDelegationNotificationAusfuehrenAction {
  readonly type = GET_INCIDENT_DELEGATION_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentDelegationNotificationErfolgreichAction {
  readonly type = GET_INCIDENT_DELEGATION_NOTIFICATION_ERFOLGREICH;

  /**
   * payload is required and comes first; optPayload is null unless given.
   */
  constructor(
    readonly payload: IncidentDelegationNotification,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Uses the field name payload for the error as well, so a reducer must narrow by type before it
 * treats payload as a notification.
 */
export class GetIncidentDelegationNotificationFehlerAction {
  readonly type = GET_INCIDENT_DELEGATION_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so handling it in a reducer means widening that type first.
 */
export class GetIncidentDelegationNotificationNichtAusgefuehrtAction {
  readonly type = GET_INCIDENT_DELEGATION_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentDelegationNotificationActions =
  | GetIncidentDelegationNotificationAction
  | GetIncidentDelegationNotificationErfolgreichAction
  | GetIncidentDelegationNotificationFehlerAction;
