// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { FunktionsbereichBenutzerRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for the command that adds an admin to a Funktionsbereich. The request body
 * is the same type as for the removal command, so only the type string separates adding from
 * removing. Success and failure actions repeat the request next to their payload, which lets a
 * reducer apply or report the change for the right user.
 */
export const POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminHinzufuegen laden';
export const POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminHinzufuegen ausführen';
export const POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminHinzufuegen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminHinzufuegen Ladefehler';
export const POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichAdminHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichAdminHinzufuegenAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN;

  /**
   * A parameter property with readonly blocks reassignment only; the request object itself is
   * shared by reference and should not be changed after dispatch.
   */
  constructor(
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not interchangeable with the trigger despite equal fields, because the literal type differs and
 * TypeScript rejects one where the other is expected.
 */
export class PostFunktionsbereichAdminHinzufuegenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAdminHinzufuegenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichAdminHinzufuegenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_FEHLER;

  /**
   * The RequestError takes the place the response has in the Erfolgreich action; the request keeps
   * the second position in both.
   */
  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichBenutzerRequest: FunktionsbereichBenutzerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds neither request nor error, and the union below leaves it out.
 */
export class PostFunktionsbereichAdminHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_ADMIN_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichAdminHinzufuegenActions =
  | PostFunktionsbereichAdminHinzufuegenAction
  | PostFunktionsbereichAdminHinzufuegenErfolgreichAction
  | PostFunktionsbereichAdminHinzufuegenFehlerAction;
