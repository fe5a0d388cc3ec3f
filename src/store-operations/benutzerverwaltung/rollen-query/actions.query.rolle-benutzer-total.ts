// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleBenutzerTotal } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for loading the user total across roles. The query takes no parameters,
 * so the starting action holds nothing but the optional context, and the effect answers with a
 * typed total or a RequestError. All five actions accept optPayload, which passes from the start
 * to the result.
 */
export const GET_ROLLE_BENUTZER_TOTAL = '[BenutzerverwaltungModul] GetRolleBenutzerTotal laden';
export const GET_ROLLE_BENUTZER_TOTAL_AUSFUEHREN = '[BenutzerverwaltungModul] GetRolleBenutzerTotal ausführen';
export const GET_ROLLE_BENUTZER_TOTAL_ERFOLGREICH = '[BenutzerverwaltungModul] GetRolleBenutzerTotal laden erfolgreich';
export const GET_ROLLE_BENUTZER_TOTAL_FEHLER = '[BenutzerverwaltungModul] GetRolleBenutzerTotal Ladefehler';
export const GET_ROLLE_BENUTZER_TOTAL_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetRolleBenutzerTotal nicht ausgeführt (evtl. Offline)';

/**
 * The single argument is context, not a filter: new GetRolleBenutzerTotalAction('7') compiles, but
 * '7' lands in optPayload and the request stays the same.
 */
export class GetRolleBenutzerTotalAction {
  readonly type = GET_ROLLE_BENUTZER_TOTAL;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetRolleBenutzerTotalAusfuehrenAction {
  readonly type = GET_ROLLE_BENUTZER_TOTAL_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Unlike the role commands, this payload has a concrete type, so reducers can read it without
 * narrowing.
 */
export class GetRolleBenutzerTotalErfolgreichAction {
  readonly type = GET_ROLLE_BENUTZER_TOTAL_ERFOLGREICH;

  constructor(
    readonly payload: RolleBenutzerTotal,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleBenutzerTotalFehlerAction {
  readonly type = GET_ROLLE_BENUTZER_TOTAL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same shape as the starting action; type is what separates them.
 */
export class GetRolleBenutzerTotalNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_BENUTZER_TOTAL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleBenutzerTotalActions =
  GetRolleBenutzerTotalAction | GetRolleBenutzerTotalErfolgreichAction | GetRolleBenutzerTotalFehlerAction;
