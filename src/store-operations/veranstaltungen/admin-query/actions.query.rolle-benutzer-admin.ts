// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes of a query keyed by rolle_id. The trigger starts with the
 * id, the success and failure actions add a payload before it, and these three form the union for
 * reducers.
 */
export const GET_ROLLE_BENUTZER_ADMIN = '[VeranstaltungenModul] GetRolleBenutzerAdmin laden';
export const GET_ROLLE_BENUTZER_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetRolleBenutzerAdmin ausführen';
export const GET_ROLLE_BENUTZER_ADMIN_ERFOLGREICH = '[VeranstaltungenModul] GetRolleBenutzerAdmin laden erfolgreich';
export const GET_ROLLE_BENUTZER_ADMIN_FEHLER = '[VeranstaltungenModul] GetRolleBenutzerAdmin Ladefehler';
export const GET_ROLLE_BENUTZER_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetRolleBenutzerAdmin nicht ausgeführt (evtl. Offline)';

export class GetRolleBenutzerAdminAction {
  readonly type = GET_ROLLE_BENUTZER_ADMIN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the trigger's fields under its own type, so a listener for one does not react to the
 * other.
 */
export class GetRolleBenutzerAdminAusfuehrenAction {
  readonly type = GET_ROLLE_BENUTZER_ADMIN_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleBenutzerAdminErfolgreichAction {
  readonly type = GET_ROLLE_BENUTZER_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * rolle_id lets a reducer record the error for that role and leave the data of other roles alone.
 */
export class GetRolleBenutzerAdminFehlerAction {
  readonly type = GET_ROLLE_BENUTZER_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action: it has no RequestError and no rolle_id, and the reducer union
 * does not contain it.
 */
export class GetRolleBenutzerAdminNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_BENUTZER_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleBenutzerAdminActions =
  GetRolleBenutzerAdminAction | GetRolleBenutzerAdminErfolgreichAction | GetRolleBenutzerAdminFehlerAction;
