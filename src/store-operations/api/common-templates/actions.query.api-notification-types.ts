// Generated from api/api.yaml by "npm run generate".

import type { NotificationMessageTypeInfo } from 'clients/api';
import type { RequestError } from 'vrek/store';

export const GET_API_NOTIFICATION_TYPES = '[ApiModul] GetApiNotificationTypes laden';
export const GET_API_NOTIFICATION_TYPES_AUSFUEHREN = '[ApiModul] GetApiNotificationTypes ausführen';
export const GET_API_NOTIFICATION_TYPES_ERFOLGREICH = '[ApiModul] GetApiNotificationTypes laden erfolgreich';
export const GET_API_NOTIFICATION_TYPES_FEHLER = '[ApiModul] GetApiNotificationTypes Ladefehler';
export const GET_API_NOTIFICATION_TYPES_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetApiNotificationTypes nicht ausgeführt (evtl. Offline)';

export class GetApiNotificationTypesAction {
  readonly type = GET_API_NOTIFICATION_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetApiNotificationTypesAusfuehrenAction {
  readonly type = GET_API_NOTIFICATION_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetApiNotificationTypesErfolgreichAction {
  readonly type = GET_API_NOTIFICATION_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: NotificationMessageTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetApiNotificationTypesFehlerAction {
  readonly type = GET_API_NOTIFICATION_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetApiNotificationTypesNichtAusgefuehrtAction {
  readonly type = GET_API_NOTIFICATION_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetApiNotificationTypesActions =
  GetApiNotificationTypesAction | GetApiNotificationTypesErfolgreichAction | GetApiNotificationTypesFehlerAction;
