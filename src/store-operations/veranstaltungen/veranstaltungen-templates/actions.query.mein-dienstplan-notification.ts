// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { MeinDienstplanNotification } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_MEIN_DIENSTPLAN_NOTIFICATION = '[VeranstaltungenModul] GetMeinDienstplanNotification laden';
export const GET_MEIN_DIENSTPLAN_NOTIFICATION_AUSFUEHREN =
  '[VeranstaltungenModul] GetMeinDienstplanNotification ausführen';
export const GET_MEIN_DIENSTPLAN_NOTIFICATION_ERFOLGREICH =
  '[VeranstaltungenModul] GetMeinDienstplanNotification laden erfolgreich';
export const GET_MEIN_DIENSTPLAN_NOTIFICATION_FEHLER =
  '[VeranstaltungenModul] GetMeinDienstplanNotification Ladefehler';
export const GET_MEIN_DIENSTPLAN_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetMeinDienstplanNotification nicht ausgeführt (evtl. Offline)';

export class GetMeinDienstplanNotificationAction {
  readonly type = GET_MEIN_DIENSTPLAN_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMeinDienstplanNotificationAusfuehrenAction {
  readonly type = GET_MEIN_DIENSTPLAN_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMeinDienstplanNotificationErfolgreichAction {
  readonly type = GET_MEIN_DIENSTPLAN_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: MeinDienstplanNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeinDienstplanNotificationFehlerAction {
  readonly type = GET_MEIN_DIENSTPLAN_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeinDienstplanNotificationNichtAusgefuehrtAction {
  readonly type = GET_MEIN_DIENSTPLAN_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMeinDienstplanNotificationActions =
  | GetMeinDienstplanNotificationAction
  | GetMeinDienstplanNotificationErfolgreichAction
  | GetMeinDienstplanNotificationFehlerAction;
