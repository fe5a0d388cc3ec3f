// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleUmbenennenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for renaming a role. The starting action holds the rename request, and
 * the effect turns the outcome into a success or failure action built from the same request and
 * optPayload. Because each class fixes its type to one string constant, a check on type narrows
 * the union at the end of the file to a single class.
 */
export const POST_ROLLE_UMBENENNEN = '[BenutzerverwaltungModul] PostRolleUmbenennen laden';
export const POST_ROLLE_UMBENENNEN_AUSFUEHREN = '[BenutzerverwaltungModul] PostRolleUmbenennen ausführen';
export const POST_ROLLE_UMBENENNEN_ERFOLGREICH = '[BenutzerverwaltungModul] PostRolleUmbenennen laden erfolgreich';
export const POST_ROLLE_UMBENENNEN_FEHLER = '[BenutzerverwaltungModul] PostRolleUmbenennen Ladefehler';
export const POST_ROLLE_UMBENENNEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleUmbenennen nicht ausgeführt (evtl. Offline)';

export class PostRolleUmbenennenAction {
  readonly type = POST_ROLLE_UMBENENNEN;

  constructor(
    readonly rolleUmbenennenRequest: RolleUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from PostRolleUmbenennenAction in its type alone. The effect for renaming registers
 * POST_ROLLE_UMBENENNEN, not this constant.
 */
export class PostRolleUmbenennenAusfuehrenAction {
  readonly type = POST_ROLLE_UMBENENNEN_AUSFUEHREN;

  constructor(
    readonly rolleUmbenennenRequest: RolleUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is typed unknown, so the typed source for what was asked is rolleUmbenennenRequest.
 */
export class PostRolleUmbenennenErfolgreichAction {
  readonly type = POST_ROLLE_UMBENENNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleUmbenennenRequest: RolleUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request next to the error, so a handler can tell which rename failed without looking
 * it up elsewhere.
 */
export class PostRolleUmbenennenFehlerAction {
  readonly type = POST_ROLLE_UMBENENNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleUmbenennenRequest: RolleUmbenennenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleUmbenennenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_UMBENENNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleUmbenennenActions =
  PostRolleUmbenennenAction | PostRolleUmbenennenErfolgreichAction | PostRolleUmbenennenFehlerAction;
