// Generated from api/incidents.yaml by "npm run generate".

import type { NotificationMessageTypeInfo } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the NotificationMessageTypeInfo list. The load action starts the
 * matching effect, whose answer is either the success action with the list or the error action
 * with a RequestError. All of the classes accept an optPayload that the store code shown here
 * passes along without reading its content.
 */
export const GET_NOTIFICATION_TYPES = '[IncidentsModul] GetNotificationTypes laden';
export const GET_NOTIFICATION_TYPES_AUSFUEHREN = '[IncidentsModul] GetNotificationTypes ausführen';
export const GET_NOTIFICATION_TYPES_ERFOLGREICH = '[IncidentsModul] GetNotificationTypes laden erfolgreich';
export const GET_NOTIFICATION_TYPES_FEHLER = '[IncidentsModul] GetNotificationTypes Ladefehler';
export const GET_NOTIFICATION_TYPES_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetNotificationTypes nicht ausgeführt (evtl. Offline)';

export class GetNotificationTypesAction {
  readonly type = GET_NOTIFICATION_TYPES;

  /**
   * new GetNotificationTypesAction() carries null, while new GetNotificationTypesAction('x')
   * carries 'x', and the effect puts the same value into the outcome.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetNotificationTypesAusfuehrenAction {
  readonly type = GET_NOTIFICATION_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetNotificationTypesErfolgreichAction {
  readonly type = GET_NOTIFICATION_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: NotificationMessageTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetNotificationTypesFehlerAction {
  readonly type = GET_NOTIFICATION_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer that wants to react to it has to widen its action
 * type.
 */
export class GetNotificationTypesNichtAusgefuehrtAction {
  readonly type = GET_NOTIFICATION_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetNotificationTypesActions =
  GetNotificationTypesAction | GetNotificationTypesErfolgreichAction | GetNotificationTypesFehlerAction;
