// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for loading the user list, a query without parameters. Outcomes
 * arrive as a success action with the response or a failure action with a RequestError, and both
 * hand on the trigger's optPayload. These two and the trigger make up the exported union.
 */
export const GET_BENUTZER_LISTE = '[BenutzerverwaltungModul] GetBenutzerListe laden';
export const GET_BENUTZER_LISTE_AUSFUEHREN = '[BenutzerverwaltungModul] GetBenutzerListe ausführen';
export const GET_BENUTZER_LISTE_ERFOLGREICH = '[BenutzerverwaltungModul] GetBenutzerListe laden erfolgreich';
export const GET_BENUTZER_LISTE_FEHLER = '[BenutzerverwaltungModul] GetBenutzerListe Ladefehler';
export const GET_BENUTZER_LISTE_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerListe nicht ausgeführt (evtl. Offline)';

export class GetBenutzerListeAction {
  readonly type = GET_BENUTZER_LISTE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerListeAusfuehrenAction {
  readonly type = GET_BENUTZER_LISTE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Both constructor parameters are unknown, so the compiler does not notice if they are swapped;
 * the response must come first. A reducer has to narrow payload itself before treating it as a
 * list.
 */
export class GetBenutzerListeErfolgreichAction {
  readonly type = GET_BENUTZER_LISTE_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerListeFehlerAction {
  readonly type = GET_BENUTZER_LISTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerListeNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_LISTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerListeActions =
  GetBenutzerListeAction | GetBenutzerListeErfolgreichAction | GetBenutzerListeFehlerAction;
