// Generated from api/kommunikation.yaml by "npm run generate".

import type { MitteilungNotification } from 'clients/kommunikation';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a query that loads one MitteilungNotification object without parameters.
 * The load action opens the query, and a success or failure action closes it, with the data or the
 * error in `payload`. Those three make up the union for reducers, while the Ausfuehren and
 * NichtAusgefuehrt actions are typed separately.
 */
export const GET_MITTEILUNG_NOTIFICATION = '[KommunikationModul] GetMitteilungNotification laden';
export const GET_MITTEILUNG_NOTIFICATION_AUSFUEHREN = '[KommunikationModul] GetMitteilungNotification ausführen';
export const GET_MITTEILUNG_NOTIFICATION_ERFOLGREICH =
  '[KommunikationModul] GetMitteilungNotification laden erfolgreich';
export const GET_MITTEILUNG_NOTIFICATION_FEHLER = '[KommunikationModul] GetMitteilungNotification Ladefehler';
export const GET_MITTEILUNG_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[KommunikationModul] GetMitteilungNotification nicht ausgeführt (evtl. Offline)';

export class GetMitteilungNotificationAction {
  readonly type = GET_MITTEILUNG_NOTIFICATION;

  /**
   * As optPayload is unknown, any value can be attached, but a reader must narrow it first.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungNotificationAusfuehrenAction {
  readonly type = GET_MITTEILUNG_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetMitteilungNotificationErfolgreichAction {
  readonly type = GET_MITTEILUNG_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: MitteilungNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungNotificationFehlerAction {
  readonly type = GET_MITTEILUNG_NOTIFICATION_FEHLER;

  /**
   * The error comes before optPayload, so code that builds this action without an error does not
   * compile.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMitteilungNotificationNichtAusgefuehrtAction {
  readonly type = GET_MITTEILUNG_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMitteilungNotificationActions =
  GetMitteilungNotificationAction | GetMitteilungNotificationErfolgreichAction | GetMitteilungNotificationFehlerAction;
