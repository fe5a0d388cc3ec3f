// Generated from api/api.yaml by "npm run generate".

import type { CommandSucceededNotification } from 'clients/api';
import type { RequestError } from 'vrek/store';

export const GET_COMMAND_SUCCEEDED_NOTIFICATION = '[ApiModul] GetCommandSucceededNotification laden';
export const GET_COMMAND_SUCCEEDED_NOTIFICATION_AUSFUEHREN = '[ApiModul] GetCommandSucceededNotification ausführen';
export const GET_COMMAND_SUCCEEDED_NOTIFICATION_ERFOLGREICH =
  '[ApiModul] GetCommandSucceededNotification laden erfolgreich';
export const GET_COMMAND_SUCCEEDED_NOTIFICATION_FEHLER = '[ApiModul] GetCommandSucceededNotification Ladefehler';
export const GET_COMMAND_SUCCEEDED_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetCommandSucceededNotification nicht ausgeführt (evtl. Offline)';

export class GetCommandSucceededNotificationAction {
  readonly type = GET_COMMAND_SUCCEEDED_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetCommandSucceededNotificationAusfuehrenAction {
  readonly type = GET_COMMAND_SUCCEEDED_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetCommandSucceededNotificationErfolgreichAction {
  readonly type = GET_COMMAND_SUCCEEDED_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: CommandSucceededNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetCommandSucceededNotificationFehlerAction {
  readonly type = GET_COMMAND_SUCCEEDED_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetCommandSucceededNotificationNichtAusgefuehrtAction {
  readonly type = GET_COMMAND_SUCCEEDED_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetCommandSucceededNotificationActions =
  | GetCommandSucceededNotificationAction
  | GetCommandSucceededNotificationErfolgreichAction
  | GetCommandSucceededNotificationFehlerAction;
