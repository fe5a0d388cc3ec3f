// Generated from api/api.yaml by "npm run generate".

import type { ReadModelUpdatedNotification } from 'clients/api';
import type { RequestError } from 'vrek/store';

export const GET_READ_MODEL_UPDATED_NOTIFICATION = '[ApiModul] GetReadModelUpdatedNotification laden';
export const GET_READ_MODEL_UPDATED_NOTIFICATION_AUSFUEHREN = '[ApiModul] GetReadModelUpdatedNotification ausführen';
export const GET_READ_MODEL_UPDATED_NOTIFICATION_ERFOLGREICH =
  '[ApiModul] GetReadModelUpdatedNotification laden erfolgreich';
export const GET_READ_MODEL_UPDATED_NOTIFICATION_FEHLER = '[ApiModul] GetReadModelUpdatedNotification Ladefehler';
export const GET_READ_MODEL_UPDATED_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetReadModelUpdatedNotification nicht ausgeführt (evtl. Offline)';

export class GetReadModelUpdatedNotificationAction {
  readonly type = GET_READ_MODEL_UPDATED_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetReadModelUpdatedNotificationAusfuehrenAction {
  readonly type = GET_READ_MODEL_UPDATED_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetReadModelUpdatedNotificationErfolgreichAction {
  readonly type = GET_READ_MODEL_UPDATED_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: ReadModelUpdatedNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetReadModelUpdatedNotificationFehlerAction {
  readonly type = GET_READ_MODEL_UPDATED_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetReadModelUpdatedNotificationNichtAusgefuehrtAction {
  readonly type = GET_READ_MODEL_UPDATED_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetReadModelUpdatedNotificationActions =
  | GetReadModelUpdatedNotificationAction
  | GetReadModelUpdatedNotificationErfolgreichAction
  | GetReadModelUpdatedNotificationFehlerAction;
