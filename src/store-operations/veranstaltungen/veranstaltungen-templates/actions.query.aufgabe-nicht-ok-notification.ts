// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeNichtOkNotification } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading an AufgabeNichtOkNotification. They are plain value carriers:
 * the constructors only assign readonly fields, and the type field decides how an action is
 * recognised. Of the five classes, the request, success and failure form the union meant for
 * reducers, so a switch over that union is exhaustive with three cases.
 */
export const GET_AUFGABE_NICHT_OK_NOTIFICATION = '[VeranstaltungenModul] GetAufgabeNichtOkNotification laden';
export const GET_AUFGABE_NICHT_OK_NOTIFICATION_AUSFUEHREN =
  '[VeranstaltungenModul] GetAufgabeNichtOkNotification ausführen';
export const GET_AUFGABE_NICHT_OK_NOTIFICATION_ERFOLGREICH =
  '[VeranstaltungenModul] GetAufgabeNichtOkNotification laden erfolgreich';
export const GET_AUFGABE_NICHT_OK_NOTIFICATION_FEHLER =
  '[VeranstaltungenModul] GetAufgabeNichtOkNotification Ladefehler';
export const GET_AUFGABE_NICHT_OK_NOTIFICATION_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeNichtOkNotification nicht ausgeführt (evtl. Offline)';

export class GetAufgabeNichtOkNotificationAction {
  readonly type = GET_AUFGABE_NICHT_OK_NOTIFICATION;

  /**
   * The type is unknown, so a reader must narrow optPayload before using it.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Not part of the union below, so a reducer typed with that union has no case for it.
 */
export class GetAufgabeNichtOkNotificationAusfuehrenAction {
  readonly type = GET_AUFGABE_NICHT_OK_NOTIFICATION_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetAufgabeNichtOkNotificationErfolgreichAction {
  readonly type = GET_AUFGABE_NICHT_OK_NOTIFICATION_ERFOLGREICH;

  /**
   * The notification is stored by reference, and readonly protects only the field, not the
   * object's contents.
   */
  constructor(
    readonly payload: AufgabeNichtOkNotification,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeNichtOkNotificationFehlerAction {
  readonly type = GET_AUFGABE_NICHT_OK_NOTIFICATION_FEHLER;

  /**
   * A RequestError is mandatory, so a failure cannot be created without stating its cause.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Describes a request that was not carried out, which is kept apart from one that ran and failed.
 */
export class GetAufgabeNichtOkNotificationNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_NICHT_OK_NOTIFICATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeNichtOkNotificationActions =
  | GetAufgabeNichtOkNotificationAction
  | GetAufgabeNichtOkNotificationErfolgreichAction
  | GetAufgabeNichtOkNotificationFehlerAction;
