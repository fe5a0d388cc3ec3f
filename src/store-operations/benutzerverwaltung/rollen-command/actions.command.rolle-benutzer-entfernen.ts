// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleBenutzerRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Provides the actions of a command that sends a RolleBenutzerRequest, from its start to its
 * success or failure. Both outcomes repeat the request next to their payload, so a reducer can
 * tell from the action alone which input was processed.
 */
export const POST_ROLLE_BENUTZER_ENTFERNEN = '[BenutzerverwaltungModul] PostRolleBenutzerEntfernen laden';
export const POST_ROLLE_BENUTZER_ENTFERNEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostRolleBenutzerEntfernen ausführen';
export const POST_ROLLE_BENUTZER_ENTFERNEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostRolleBenutzerEntfernen laden erfolgreich';
export const POST_ROLLE_BENUTZER_ENTFERNEN_FEHLER = '[BenutzerverwaltungModul] PostRolleBenutzerEntfernen Ladefehler';
export const POST_ROLLE_BENUTZER_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleBenutzerEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * The adding command in this folder uses the same request type, so the request alone does not show
 * which operation is meant; the type field and the class do.
 */
export class PostRolleBenutzerEntfernenAction {
  readonly type = POST_ROLLE_BENUTZER_ENTFERNEN;

  constructor(
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleBenutzerEntfernenAusfuehrenAction {
  readonly type = POST_ROLLE_BENUTZER_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is unknown, while the request is typed, so the request is the part a reducer can
 * read without narrowing.
 */
export class PostRolleBenutzerEntfernenErfolgreichAction {
  readonly type = POST_ROLLE_BENUTZER_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleBenutzerEntfernenFehlerAction {
  readonly type = POST_ROLLE_BENUTZER_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleBenutzerRequest: RolleBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lies outside the union and holds no request; a listener that needs the input has to find it
 * through optPayload.
 */
export class PostRolleBenutzerEntfernenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_BENUTZER_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleBenutzerEntfernenActions =
  | PostRolleBenutzerEntfernenAction
  | PostRolleBenutzerEntfernenErfolgreichAction
  | PostRolleBenutzerEntfernenFehlerAction;
