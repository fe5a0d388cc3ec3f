// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command that removes a role from the approval permission of a
 * Funktionsbereich. The trigger holds a RolleRequest, which comes back in the success and failure
 * actions beside the response or error. Since RolleRequest says nothing in its name about this
 * operation, the type string is what identifies the command.
 */
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleEntfernen laden';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleEntfernen ausführen';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleEntfernen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleEntfernen Ladefehler';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichFreigabeBerechtigungRolleEntfernenAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN;

  /**
   * optPayload defaults to null and can hold caller data of whatever shape, which readers then
   * have to narrow.
   */
  constructor(
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A distinct type string keeps this action from matching handlers of the trigger, although both
 * carry the same data.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleEntfernenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichFreigabeBerechtigungRolleEntfernenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_ERFOLGREICH;

  /**
   * A reducer that drops the role from its state can take it from rolleRequest; payload offers no
   * typed fields.
   */
  constructor(
    readonly payload: unknown,
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the same request as the trigger, so an early change to the state can be traced back and
 * undone.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleEntfernenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no rolleRequest, so code shared with the other actions must check type before reading that
 * field.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichFreigabeBerechtigungRolleEntfernenActions =
  | PostFunktionsbereichFreigabeBerechtigungRolleEntfernenAction
  | PostFunktionsbereichFreigabeBerechtigungRolleEntfernenErfolgreichAction
  | PostFunktionsbereichFreigabeBerechtigungRolleEntfernenFehlerAction;
