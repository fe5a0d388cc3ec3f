// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleBenutzer } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for loading the users of one role. The rolle_id given to the starting
 * action is used for the request and returned in the success and failure actions, so results for
 * different roles can be told apart. For example, a start with '7' leads to a result whose
 * rolle_id is '7'.
 */
export const GET_ROLLE_BENUTZER = '[BenutzerverwaltungModul] GetRolleBenutzer laden';
export const GET_ROLLE_BENUTZER_AUSFUEHREN = '[BenutzerverwaltungModul] GetRolleBenutzer ausführen';
export const GET_ROLLE_BENUTZER_ERFOLGREICH = '[BenutzerverwaltungModul] GetRolleBenutzer laden erfolgreich';
export const GET_ROLLE_BENUTZER_FEHLER = '[BenutzerverwaltungModul] GetRolleBenutzer Ladefehler';
export const GET_ROLLE_BENUTZER_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetRolleBenutzer nicht ausgeführt (evtl. Offline)';

export class GetRolleBenutzerAction {
  readonly type = GET_ROLLE_BENUTZER;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleBenutzerAusfuehrenAction {
  readonly type = GET_ROLLE_BENUTZER_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload comes first and rolle_id second, so a reducer can file the users under their role.
 */
export class GetRolleBenutzerErfolgreichAction {
  readonly type = GET_ROLLE_BENUTZER_ERFOLGREICH;

  constructor(
    readonly payload: RolleBenutzer,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With rolle_id at hand, a reducer can mark one role as failed and leave the others as they are.
 */
export class GetRolleBenutzerFehlerAction {
  readonly type = GET_ROLLE_BENUTZER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not say which role was meant, since it has no rolle_id.
 */
export class GetRolleBenutzerNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_BENUTZER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleBenutzerActions =
  GetRolleBenutzerAction | GetRolleBenutzerErfolgreichAction | GetRolleBenutzerFehlerAction;
