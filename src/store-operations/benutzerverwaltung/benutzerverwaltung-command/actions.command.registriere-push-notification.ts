// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerPushNotificationRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for posting a BenutzerPushNotificationRequest. The trigger
 * action brings the request in; the success and failure actions hand it on together with the
 * response or the RequestError. optPayload is an extra value of the dispatcher's own choosing that
 * accompanies the operation. The exported union names trigger, success and failure, so the
 * Ausfuehren and NichtAusgefuehrt actions need their own handling where they matter.
 */
export const POST_REGISTRIERE_PUSH_NOTIFICATION = '[BenutzerverwaltungModul] PostRegistrierePushNotification laden';
export const POST_REGISTRIERE_PUSH_NOTIFICATION_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRegistrierePushNotification ausführen';
export const POST_REGISTRIERE_PUSH_NOTIFICATION_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRegistrierePushNotification laden erfolgreich';
export const POST_REGISTRIERE_PUSH_NOTIFICATION_FEHLER =
  '[BenutzerverwaltungModul] PostRegistrierePushNotification Ladefehler';
export const POST_REGISTRIERE_PUSH_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRegistrierePushNotification nicht ausgeführt (evtl. Offline)';

export class PostRegistrierePushNotificationAction {
  readonly type = POST_REGISTRIERE_PUSH_NOTIFICATION;

  constructor(
    readonly benutzerPushNotificationRequest: BenutzerPushNotificationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the trigger action, so the two differ at runtime by their type string and
 * class, not by their data.
 */
export class PostRegistrierePushNotificationAusfuehrenAction {
  readonly type = POST_REGISTRIERE_PUSH_NOTIFICATION_AUSFUEHREN;

  constructor(
    readonly benutzerPushNotificationRequest: BenutzerPushNotificationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRegistrierePushNotificationErfolgreichAction {
  readonly type = POST_REGISTRIERE_PUSH_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly benutzerPushNotificationRequest: BenutzerPushNotificationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload comes first in the constructor, ahead of the request, in the same order as in the
 * success class.
 */
export class PostRegistrierePushNotificationFehlerAction {
  readonly type = POST_REGISTRIERE_PUSH_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzerPushNotificationRequest: BenutzerPushNotificationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not say which registration was skipped unless optPayload carries that information.
 */
export class PostRegistrierePushNotificationNichtAusgefuehrtAction {
  readonly type = POST_REGISTRIERE_PUSH_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRegistrierePushNotificationActions =
  | PostRegistrierePushNotificationAction
  | PostRegistrierePushNotificationErfolgreichAction
  | PostRegistrierePushNotificationFehlerAction;
