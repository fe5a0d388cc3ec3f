// Generated from api/api.yaml by "npm run generate".

import type { MyNotificationMessage } from 'clients/api';
import type { RequestError } from 'vrek/store';

export const GET_MY_NOTIFICATION_MESSAGE = '[ApiModul] GetMyNotificationMessage laden';
export const GET_MY_NOTIFICATION_MESSAGE_AUSFUEHREN = '[ApiModul] GetMyNotificationMessage ausführen';
export const GET_MY_NOTIFICATION_MESSAGE_ERFOLGREICH = '[ApiModul] GetMyNotificationMessage laden erfolgreich';
export const GET_MY_NOTIFICATION_MESSAGE_FEHLER = '[ApiModul] GetMyNotificationMessage Ladefehler';
export const GET_MY_NOTIFICATION_MESSAGE_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMyNotificationMessage nicht ausgeführt (evtl. Offline)';

export class GetMyNotificationMessageAction {
  readonly type = GET_MY_NOTIFICATION_MESSAGE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMyNotificationMessageAusfuehrenAction {
  readonly type = GET_MY_NOTIFICATION_MESSAGE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMyNotificationMessageErfolgreichAction {
  readonly type = GET_MY_NOTIFICATION_MESSAGE_ERFOLGREICH;

  constructor(
    readonly payload: MyNotificationMessage,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMyNotificationMessageFehlerAction {
  readonly type = GET_MY_NOTIFICATION_MESSAGE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMyNotificationMessageNichtAusgefuehrtAction {
  readonly type = GET_MY_NOTIFICATION_MESSAGE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMyNotificationMessageActions =
  GetMyNotificationMessageAction | GetMyNotificationMessageErfolgreichAction | GetMyNotificationMessageFehlerAction;
