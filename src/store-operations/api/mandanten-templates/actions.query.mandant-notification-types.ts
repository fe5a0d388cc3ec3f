// Generated from api/api.yaml by "npm run generate".

import type { NotificationMessageTypeInfo } from 'clients/api';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the notification types of a mandant. A start action leads
 * through the matching effect to either a success action with the list or a failure action with
 * the error. The start action has no payload field, so a reducer must look at type before it reads
 * one.
 */
export const GET_MANDANT_NOTIFICATION_TYPES = '[ApiModul] GetMandantNotificationTypes laden';
export const GET_MANDANT_NOTIFICATION_TYPES_AUSFUEHREN = '[ApiModul] GetMandantNotificationTypes ausführen';
export const GET_MANDANT_NOTIFICATION_TYPES_ERFOLGREICH = '[ApiModul] GetMandantNotificationTypes laden erfolgreich';
export const GET_MANDANT_NOTIFICATION_TYPES_FEHLER = '[ApiModul] GetMandantNotificationTypes Ladefehler';
export const GET_MANDANT_NOTIFICATION_TYPES_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetMandantNotificationTypes nicht ausgeführt (evtl. Offline)';

export class GetMandantNotificationTypesAction {
  readonly type = GET_MANDANT_NOTIFICATION_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantNotificationTypesAusfuehrenAction {
  readonly type = GET_MANDANT_NOTIFICATION_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMandantNotificationTypesErfolgreichAction {
  readonly type = GET_MANDANT_NOTIFICATION_TYPES_ERFOLGREICH;

  /**
   * The payload is an array, and an empty one fits the type, so no entries is a success and not an
   * error.
   */
  constructor(
    readonly payload: NotificationMessageTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMandantNotificationTypesFehlerAction {
  readonly type = GET_MANDANT_NOTIFICATION_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has neither a result nor an error, just optPayload, and is not part of the union below.
 */
export class GetMandantNotificationTypesNichtAusgefuehrtAction {
  readonly type = GET_MANDANT_NOTIFICATION_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMandantNotificationTypesActions =
  | GetMandantNotificationTypesAction
  | GetMandantNotificationTypesErfolgreichAction
  | GetMandantNotificationTypesFehlerAction;
