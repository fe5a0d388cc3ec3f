// Generated from api/api.yaml by "npm run generate".

import type { MandantConfigUpdatedNotification } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for querying the MandantConfigUpdatedNotification through the API. As with
 * an ordinary query, the caller dispatches the start action and the effect answers it once the
 * service call has succeeded or failed. The success action holds the notification object and the
 * failure action the error, each with the caller's optPayload.
 */
export const GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION = '[ApiModul] GetMandantenConfigUpdatedNotification laden';
export const GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_AUSFUEHREN =
  '[ApiModul] GetMandantenConfigUpdatedNotification ausführen';
export const GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_ERFOLGREICH =
  '[ApiModul] GetMandantenConfigUpdatedNotification laden erfolgreich';
export const GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_FEHLER =
  '[ApiModul] GetMandantenConfigUpdatedNotification Ladefehler';
export const GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantenConfigUpdatedNotification nicht ausgeführt (evtl. Offline)';

/**
 * Dispatching this starts a request; the notification itself arrives in the success action.
 */
export class GetMandantenConfigUpdatedNotificationAction {
  readonly type = GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantenConfigUpdatedNotificationAusfuehrenAction {
  readonly type = GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantenConfigUpdatedNotificationErfolgreichAction {
  readonly type = GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: MandantConfigUpdatedNotification,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares the payload and optPayload layout of the success action, so only type shows whether
 * payload is a notification or a RequestError.
 */
export class GetMandantenConfigUpdatedNotificationFehlerAction {
  readonly type = GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a member of the union below, so a reducer typed with it needs a wider type to handle this
 * case.
 */
export class GetMandantenConfigUpdatedNotificationNichtAusgefuehrtAction {
  readonly type = GET_MANDANTEN_CONFIG_UPDATED_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantenConfigUpdatedNotificationActions =
  | GetMandantenConfigUpdatedNotificationAction
  | GetMandantenConfigUpdatedNotificationErfolgreichAction
  | GetMandantenConfigUpdatedNotificationFehlerAction;
