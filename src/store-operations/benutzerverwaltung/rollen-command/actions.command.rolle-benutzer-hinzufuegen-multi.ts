// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleBenutzerMultiRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of a command that sends a RolleBenutzerMultiRequest. The start action brings
 * in the request, and the success and failure actions return it beside the response or the error.
 * Reducers typed with the union handle those three, while the "ausführen" and "nicht ausgeführt"
 * actions have to be handled elsewhere.
 */
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegenMulti laden';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegenMulti ausführen';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegenMulti laden erfolgreich';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_FEHLER =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegenMulti Ladefehler';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegenMulti nicht ausgeführt (evtl. Offline)';

/**
 * The request sits in rolleBenutzerMultiRequest, not in rolleBenutzerRequest as in the single
 * command, so code shared by both has to read different fields.
 */
export class PostRolleBenutzerHinzufuegenMultiAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI;

  constructor(
    readonly rolleBenutzerMultiRequest: RolleBenutzerMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action and differs only in type, so the two can be told apart
 * only by that string.
 */
export class PostRolleBenutzerHinzufuegenMultiAusfuehrenAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_AUSFUEHREN;

  constructor(
    readonly rolleBenutzerMultiRequest: RolleBenutzerMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleBenutzerHinzufuegenMultiErfolgreichAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleBenutzerMultiRequest: RolleBenutzerMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * There is one RequestError for the whole request; this action has no field of its own for errors
 * of individual entries.
 */
export class PostRolleBenutzerHinzufuegenMultiFehlerAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleBenutzerMultiRequest: RolleBenutzerMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleBenutzerHinzufuegenMultiNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleBenutzerHinzufuegenMultiActions =
  | PostRolleBenutzerHinzufuegenMultiAction
  | PostRolleBenutzerHinzufuegenMultiErfolgreichAction
  | PostRolleBenutzerHinzufuegenMultiFehlerAction;
