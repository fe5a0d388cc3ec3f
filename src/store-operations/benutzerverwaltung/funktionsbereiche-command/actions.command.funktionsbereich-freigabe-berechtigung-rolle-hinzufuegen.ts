// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes for adding a role to the release permission of a
 * Funktionsbereich. PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenAction starts the
 * operation, and the matching effect answers it with the Erfolgreich or Fehler action. Both
 * outcomes carry the original rolleRequest and optPayload, so a reducer can tell which request an
 * answer belongs to without keeping its own record. The strings are what the store matches on, so
 * they must stay unique across the application.
 */
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegen laden';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegen ausführen';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_FEHLER =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegen Ladefehler';
export const POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * The readonly field keeps the constant's literal type, so a switch on type narrows the union at
 * the end to one class.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN;

  constructor(
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the starting action but its own type string, so the effect listening for
 * the starting type does not react to it.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so a consumer has to narrow it before reading anything from it.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload holds the RequestError, not a response; check type before reading it.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no rolleRequest, so optPayload is the one link back to the caller.
 */
export class PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGABE_BERECHTIGUNG_ROLLE_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenActions =
  | PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenAction
  | PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenErfolgreichAction
  | PostFunktionsbereichFreigabeBerechtigungRolleHinzufuegenFehlerAction;
