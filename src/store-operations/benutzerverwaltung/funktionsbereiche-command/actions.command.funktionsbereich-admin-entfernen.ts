// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichBenutzerRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command that removes an admin from a Funktionsbereich. The trigger
 * carries the request body, and the success and failure actions repeat it, so a reducer can tell
 * which removal ended without keeping its own record of pending ones. The texts say "laden" even
 * though this is a command; they serve as identifiers and must stay unique.
 */
export const POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminEntfernen laden';
export const POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminEntfernen ausführen';
export const POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminEntfernen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminEntfernen Ladefehler';
export const POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichAdminEntfernenAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN;

  /**
   * The request is required and comes first; optPayload is for the caller's own use and falls back
   * to null.
   */
  constructor(
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the trigger under another type string, so the two cannot be swapped in code that
 * checks type. Reducers typed with the union below do not see it.
 */
export class PostFunktionsbereichAdminEntfernenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAdminEntfernenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_ERFOLGREICH;

  /**
   * payload is unknown, so its content must be narrowed before use; the request that follows is
   * the typed part.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAdminEntfernenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops the request, so whoever handles it cannot tell from the action which removal was meant
 * unless optPayload says so.
 */
export class PostFunktionsbereichAdminEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichAdminEntfernenActions =
  | PostFunktionsbereichAdminEntfernenAction
  | PostFunktionsbereichAdminEntfernenErfolgreichAction
  | PostFunktionsbereichAdminEntfernenFehlerAction;
