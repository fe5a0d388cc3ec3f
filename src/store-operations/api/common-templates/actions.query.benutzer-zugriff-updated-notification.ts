// Generated from api/api.yaml by "npm run generate".

import type { BenutzerZugriffUpdatedNotification } from 'clients/api';
import type { RequestError } from 'vrek/store';

export const GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION = '[ApiModul] GetBenutzerZugriffUpdatedNotification laden';
export const GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_AUSFUEHREN =
  '[ApiModul] GetBenutzerZugriffUpdatedNotification ausführen';
export const GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_ERFOLGREICH =
  '[ApiModul] GetBenutzerZugriffUpdatedNotification laden erfolgreich';
export const GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_FEHLER =
  '[ApiModul] GetBenutzerZugriffUpdatedNotification Ladefehler';
export const GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[ApiModul] GetBenutzerZugriffUpdatedNotification nicht ausgeführt (evtl. Offline)';

export class GetBenutzerZugriffUpdatedNotificationAction {
  readonly type = GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerZugriffUpdatedNotificationAusfuehrenAction {
  readonly type = GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerZugriffUpdatedNotificationErfolgreichAction {
  readonly type = GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: BenutzerZugriffUpdatedNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerZugriffUpdatedNotificationFehlerAction {
  readonly type = GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerZugriffUpdatedNotificationNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_ZUGRIFF_UPDATED_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerZugriffUpdatedNotificationActions =
  | GetBenutzerZugriffUpdatedNotificationAction
  | GetBenutzerZugriffUpdatedNotificationErfolgreichAction
  | GetBenutzerZugriffUpdatedNotificationFehlerAction;
