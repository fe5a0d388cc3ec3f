// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleBenutzerRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Supplies the actions for a command that sends a RolleBenutzerRequest and reports how it ended.
 * The request appears in the start action and again in both outcomes, so a reducer needs no memory
 * of earlier actions to know which input succeeded or failed.
 */
export const POST_ROLLE_BENUTZER_HINZUFUEGEN = '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegen laden';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegen ausführen';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegen laden erfolgreich';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegen Ladefehler';
export const POST_ROLLE_BENUTZER_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleBenutzerHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * Its fields equal those of the removing command's start action. The literal type is what keeps
 * the two classes distinct for the compiler and for reducers.
 */
export class PostRolleBenutzerHinzufuegenAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN;

  constructor(
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleBenutzerHinzufuegenAusfuehrenAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Argument order is response, request, optPayload. The first and last are unknown and accept any
 * value, so only a misplaced request is sure to be caught by the compiler.
 */
export class PostRolleBenutzerHinzufuegenErfolgreichAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleBenutzerHinzufuegenFehlerAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without a request or an error, this action says only that the operation did not run, plus
 * whatever context optPayload holds.
 */
export class PostRolleBenutzerHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_BENUTZER_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleBenutzerHinzufuegenActions =
  | PostRolleBenutzerHinzufuegenAction
  | PostRolleBenutzerHinzufuegenErfolgreichAction
  | PostRolleBenutzerHinzufuegenFehlerAction;
