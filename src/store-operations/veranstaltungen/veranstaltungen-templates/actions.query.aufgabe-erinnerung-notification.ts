// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeErinnerungNotification } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions around loading an AufgabeErinnerungNotification, from the request to its
 * outcome. Each class binds one of the type constants to a readonly field, so TypeScript can
 * narrow an action by comparing its type. The union at the end covers the request, success and
 * failure; the other two classes are outside it, so a reducer typed with the union cannot handle
 * them without widening it.
 */
export const GET_AUFGABE_ERINNERUNG_NOTIFICATION = '[VeranstaltungenModul] GetAufgabeErinnerungNotification laden';
export const GET_AUFGABE_ERINNERUNG_NOTIFICATION_AUSFUEHREN =
  '[VeranstaltungenModul] GetAufgabeErinnerungNotification ausführen';
export const GET_AUFGABE_ERINNERUNG_NOTIFICATION_ERFOLGREICH =
  '[VeranstaltungenModul] GetAufgabeErinnerungNotification laden erfolgreich';
export const GET_AUFGABE_ERINNERUNG_NOTIFICATION_FEHLER =
  '[VeranstaltungenModul] GetAufgabeErinnerungNotification Ladefehler';
export const GET_AUFGABE_ERINNERUNG_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeErinnerungNotification nicht ausgeführt (evtl. Offline)';

export class GetAufgabeErinnerungNotificationAction {
  readonly type = GET_AUFGABE_ERINNERUNG_NOTIFICATION;

  /**
   * Omitting the argument or passing undefined both give null, so optPayload is never undefined.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetAufgabeErinnerungNotificationAusfuehrenAction {
  readonly type = GET_AUFGABE_ERINNERUNG_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has no ids to carry, since the request takes none; payload is the loaded notification.
 */
export class GetAufgabeErinnerungNotificationErfolgreichAction {
  readonly type = GET_AUFGABE_ERINNERUNG_NOTIFICATION_ERFOLGREICH;

  constructor(
    readonly payload: AufgabeErinnerungNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeErinnerungNotificationFehlerAction {
  readonly type = GET_AUFGABE_ERINNERUNG_NOTIFICATION_FEHLER;

  /**
   * The field is called payload as on success but holds a RequestError, so compare type before
   * reading it.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no RequestError; being offline is named in the type text only as a possible cause.
 */
export class GetAufgabeErinnerungNotificationNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_ERINNERUNG_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeErinnerungNotificationActions =
  | GetAufgabeErinnerungNotificationAction
  | GetAufgabeErinnerungNotificationErfolgreichAction
  | GetAufgabeErinnerungNotificationFehlerAction;
