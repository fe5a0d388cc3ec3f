// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerIdentifier } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action vocabulary of the BenutzerIdentifier query. A GetBenutzerIdentifierAction
 * starts it, and the matching effect class builds the Erfolgreich or Fehler action from the
 * outcome, handing the trigger's optPayload on. The strings are the runtime identity of the
 * actions, so each must stay unique across the store.
 */
export const GET_BENUTZER_IDENTIFIER = '[BenutzerverwaltungModul] GetBenutzerIdentifier laden';
export const GET_BENUTZER_IDENTIFIER_AUSFUEHREN = '[BenutzerverwaltungModul] GetBenutzerIdentifier ausführen';
export const GET_BENUTZER_IDENTIFIER_ERFOLGREICH = '[BenutzerverwaltungModul] GetBenutzerIdentifier laden erfolgreich';
export const GET_BENUTZER_IDENTIFIER_FEHLER = '[BenutzerverwaltungModul] GetBenutzerIdentifier Ladefehler';
export const GET_BENUTZER_IDENTIFIER_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerIdentifier nicht ausgeführt (evtl. Offline)';

export class GetBenutzerIdentifierAction {
  readonly type = GET_BENUTZER_IDENTIFIER;

  /**
   * The default applies when the argument is omitted or undefined, so readers of optPayload meet
   * null, not undefined.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has the same fields as the trigger and differs only in type. It is left out of the union below,
 * so reducers typed with that union do not handle it.
 */
export class GetBenutzerIdentifierAusfuehrenAction {
  readonly type = GET_BENUTZER_IDENTIFIER_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerIdentifierErfolgreichAction {
  readonly type = GET_BENUTZER_IDENTIFIER_ERFOLGREICH;

  constructor(
    readonly payload: BenutzerIdentifier,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the error, whereas in the Erfolgreich action it is the result; check type before
 * reading it.
 */
export class GetBenutzerIdentifierFehlerAction {
  readonly type = GET_BENUTZER_IDENTIFIER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerIdentifierNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_IDENTIFIER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerIdentifierActions =
  GetBenutzerIdentifierAction | GetBenutzerIdentifierErfolgreichAction | GetBenutzerIdentifierFehlerAction;
