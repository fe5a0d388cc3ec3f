// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeEskalationNotification } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading an AufgabeEskalationNotification. The request and its outcomes
 * are separate classes told apart by their type text, and optPayload is available on each of them
 * for context that the caller wants back. Code that uses the exported union sees the request,
 * success and failure, but not the Ausfuehren and NichtAusgefuehrt actions.
 */
export const GET_AUFGABE_ESKALATION_NOTIFICATION = '[VeranstaltungenModul] GetAufgabeEskalationNotification laden';
/**
 * Differs from the load text only in its last word; types are compared as whole strings, so each
 * must stay unique.
 */
export const GET_AUFGABE_ESKALATION_NOTIFICATION_AUSFUEHREN =
  '[VeranstaltungenModul] GetAufgabeEskalationNotification ausführen';
export const GET_AUFGABE_ESKALATION_NOTIFICATION_ERFOLGREICH =
  '[VeranstaltungenModul] GetAufgabeEskalationNotification laden erfolgreich';
export const GET_AUFGABE_ESKALATION_NOTIFICATION_FEHLER =
  '[VeranstaltungenModul] GetAufgabeEskalationNotification Ladefehler';
export const GET_AUFGABE_ESKALATION_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeEskalationNotification nicht ausgeführt (evtl. Offline)';

export class GetAufgabeEskalationNotificationAction {
  readonly type = GET_AUFGABE_ESKALATION_NOTIFICATION;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetAufgabeEskalationNotificationAusfuehrenAction {
  readonly type = GET_AUFGABE_ESKALATION_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetAufgabeEskalationNotificationErfolgreichAction {
  readonly type = GET_AUFGABE_ESKALATION_NOTIFICATION_ERFOLGREICH;

  /**
   * payload is required and comes first, while optPayload may be left out and is then null.
   */
  constructor(
    readonly payload: AufgabeEskalationNotification,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares its field names with the success class, so only type shows whether payload is an error or
 * the notification.
 */
export class GetAufgabeEskalationNotificationFehlerAction {
  readonly type = GET_AUFGABE_ESKALATION_NOTIFICATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action: it has no payload, so a handler finds no error details here.
 */
export class GetAufgabeEskalationNotificationNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_ESKALATION_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeEskalationNotificationActions =
  | GetAufgabeEskalationNotificationAction
  | GetAufgabeEskalationNotificationErfolgreichAction
  | GetAufgabeEskalationNotificationFehlerAction;
