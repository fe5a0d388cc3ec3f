// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunktionsbereichOkNotification } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const GET_FUNKTIONSBEREICH_OK_NOTIFICATION = '[VeranstaltungenModul] GetFunktionsbereichOkNotification laden';
export const GET_FUNKTIONSBEREICH_OK_NOTIFICATION_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunktionsbereichOkNotification ausführen';
export const GET_FUNKTIONSBEREICH_OK_NOTIFICATION_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunktionsbereichOkNotification laden erfolgreich';
export const GET_FUNKTIONSBEREICH_OK_NOTIFICATION_FEHLER =
  '[VeranstaltungenModul] GetFunktionsbereichOkNotification Ladefehler';
export const GET_FUNKTIONSBEREICH_OK_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunktionsbereichOkNotification nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichOkNotificationAction {
  readonly type = GET_FUNKTIONSBEREICH_OK_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereichOkNotificationAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_OK_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereichOkNotificationErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_OK_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: FunktionsbereichOkNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichOkNotificationFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_OK_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichOkNotificationNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_OK_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichOkNotificationActions =
  | GetFunktionsbereichOkNotificationAction
  | GetFunktionsbereichOkNotificationErfolgreichAction
  | GetFunktionsbereichOkNotificationFehlerAction;
