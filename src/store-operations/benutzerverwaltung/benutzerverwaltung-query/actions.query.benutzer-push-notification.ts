// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerPushNotification } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for loading BenutzerPushNotification, a query without
 * parameters. The success action brings the typed data and the failure action a RequestError, each
 * under the name payload, and both pass on the trigger's optPayload. Reducers typed with the
 * exported union handle the trigger and these two outcomes.
 */
export const GET_BENUTZER_PUSH_NOTIFICATION = '[BenutzerverwaltungModul] GetBenutzerPushNotification laden';
export const GET_BENUTZER_PUSH_NOTIFICATION_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetBenutzerPushNotification ausführen';
export const GET_BENUTZER_PUSH_NOTIFICATION_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetBenutzerPushNotification laden erfolgreich';
export const GET_BENUTZER_PUSH_NOTIFICATION_FEHLER = '[BenutzerverwaltungModul] GetBenutzerPushNotification Ladefehler';
export const GET_BENUTZER_PUSH_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerPushNotification nicht ausgeführt (evtl. Offline)';

export class GetBenutzerPushNotificationAction {
  readonly type = GET_BENUTZER_PUSH_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Matches the trigger action field for field, so the type string is what keeps the two apart in a
 * reducer or effect.
 */
export class GetBenutzerPushNotificationAusfuehrenAction {
  readonly type = GET_BENUTZER_PUSH_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerPushNotificationErfolgreichAction {
  readonly type = GET_BENUTZER_PUSH_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: BenutzerPushNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerPushNotificationFehlerAction {
  readonly type = GET_BENUTZER_PUSH_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Gives no reason in a field of its own and holds no RequestError, so it cannot be handled like
 * the failure action.
 */
export class GetBenutzerPushNotificationNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_PUSH_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerPushNotificationActions =
  | GetBenutzerPushNotificationAction
  | GetBenutzerPushNotificationErfolgreichAction
  | GetBenutzerPushNotificationFehlerAction;
