// Generated from api/api.yaml by "npm run generate".

import type { CommandFailedNotification } from 'clients/api';
import type { RequestError } from 'vrek/store';

export const GET_COMMAND_FAILED_NOTIFICATION = '[ApiModul] GetCommandFailedNotification laden';
export const GET_COMMAND_FAILED_NOTIFICATION_AUSFUEHREN = '[ApiModul] GetCommandFailedNotification ausführen';
export const GET_COMMAND_FAILED_NOTIFICATION_ERFOLGREICH = '[ApiModul] GetCommandFailedNotification laden erfolgreich';
export const GET_COMMAND_FAILED_NOTIFICATION_FEHLER = '[ApiModul] GetCommandFailedNotification Ladefehler';
export const GET_COMMAND_FAILED_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetCommandFailedNotification nicht ausgeführt (evtl. Offline)';

export class GetCommandFailedNotificationAction {
  readonly type = GET_COMMAND_FAILED_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetCommandFailedNotificationAusfuehrenAction {
  readonly type = GET_COMMAND_FAILED_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetCommandFailedNotificationErfolgreichAction {
  readonly type = GET_COMMAND_FAILED_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: CommandFailedNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetCommandFailedNotificationFehlerAction {
  readonly type = GET_COMMAND_FAILED_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetCommandFailedNotificationNichtAusgefuehrtAction {
  readonly type = GET_COMMAND_FAILED_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetCommandFailedNotificationActions =
  | GetCommandFailedNotificationAction
  | GetCommandFailedNotificationErfolgreichAction
  | GetCommandFailedNotificationFehlerAction;
