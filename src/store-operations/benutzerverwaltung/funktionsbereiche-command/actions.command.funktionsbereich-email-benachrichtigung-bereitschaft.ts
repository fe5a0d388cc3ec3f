// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichEmpfaengerRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command on a Funktionsbereich's e-mail notification for
 * Bereitschaft. The trigger carries a FunktionsbereichEmpfaengerRequest, which the success and
 * failure actions repeat. The Fehlerfall command uses the same request type, so the request alone
 * does not show which notification is meant; the type string does.
 */
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungBereitschaft laden';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungBereitschaft ausführen';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungBereitschaft laden erfolgreich';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungBereitschaft Ladefehler';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungBereitschaft nicht ausgeführt (evtl. Offline)';

/**
 * Names write EMail while the constants write EMAIL; searching for one spelling with case
 * sensitivity misses the other.
 */
export class PostFunktionsbereichEMailBenachrichtigungBereitschaftAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT;

  constructor(
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the full request like the trigger, but under its own type, so a handler for the
 * trigger's string does not react to it.
 */
export class PostFunktionsbereichEMailBenachrichtigungBereitschaftAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_AUSFUEHREN;

  constructor(
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichEMailBenachrichtigungBereitschaftErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_ERFOLGREICH;

  /**
   * The arguments are positional: response, request, then optPayload. As payload is unknown, the
   * compiler accepts a value of whatever type in first place, so the order needs care when
   * building this action by hand.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichEMailBenachrichtigungBereitschaftFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_FEHLER;

  /**
   * payload is typed here, unlike in the Erfolgreich action, so error details can be read once
   * type has been checked.
   */
  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Only optPayload is available here; the recipients' request is not carried along.
 */
export class PostFunktionsbereichEMailBenachrichtigungBereitschaftNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_BEREITSCHAFT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichEMailBenachrichtigungBereitschaftActions =
  | PostFunktionsbereichEMailBenachrichtigungBereitschaftAction
  | PostFunktionsbereichEMailBenachrichtigungBereitschaftErfolgreichAction
  | PostFunktionsbereichEMailBenachrichtigungBereitschaftFehlerAction;
