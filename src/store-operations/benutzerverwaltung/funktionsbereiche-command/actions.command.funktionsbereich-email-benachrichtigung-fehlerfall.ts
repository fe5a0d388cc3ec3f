// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichEmpfaengerRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command on a Funktionsbereich's e-mail notification for the
 * Fehlerfall. "Fehlerfall" belongs to the operation's name and does not mark a failed call; the
 * failure of the command itself is the action ending in FehlerfallFehlerAction. The request
 * travels from the trigger into both outcome actions.
 */
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungFehlerfall laden';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungFehlerfall ausführen';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungFehlerfall laden erfolgreich';
/**
 * Differs from the trigger constant only by the trailing _FEHLER; mixing them up would make a
 * handler take the start of the command for its failure.
 */
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungFehlerfall Ladefehler';
export const POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichEMailBenachrichtigungFehlerfall nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichEMailBenachrichtigungFehlerfallAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL;

  constructor(
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the trigger, kept apart by type alone and absent from the union below.
 */
export class PostFunktionsbereichEMailBenachrichtigungFehlerfallAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_AUSFUEHREN;

  constructor(
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichEMailBenachrichtigungFehlerfallErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_ERFOLGREICH;

  /**
   * The request is repeated because the unknown payload gives no typed hint of what was submitted.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports that the command went wrong, with the RequestError as payload and the original request
 * for context.
 */
export class PostFunktionsbereichEMailBenachrichtigungFehlerfallFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichEmpfaengerRequest: FunktionsbereichEmpfaengerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither a success nor a RequestError: reducers typed with the union below get no case for it, so
 * state set on the trigger is not reset through that union.
 */
export class PostFunktionsbereichEMailBenachrichtigungFehlerfallNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_EMAIL_BENACHRICHTIGUNG_FEHLERFALL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichEMailBenachrichtigungFehlerfallActions =
  | PostFunktionsbereichEMailBenachrichtigungFehlerfallAction
  | PostFunktionsbereichEMailBenachrichtigungFehlerfallErfolgreichAction
  | PostFunktionsbereichEMailBenachrichtigungFehlerfallFehlerAction;
