// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the permissions of one role, addressed by rolle_id. The effect
 * reads the id from the start action, passes it to the service and copies it into the success or
 * failure action. Start, success and failure form the union for reducers; the other two classes
 * stay outside it.
 */
export const GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG =
  '[DisplaysteuerungModul] GetDisplaysteuerungRolleBerechtigung laden';
export const GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_AUSFUEHREN =
  '[DisplaysteuerungModul] GetDisplaysteuerungRolleBerechtigung ausführen';
export const GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_ERFOLGREICH =
  '[DisplaysteuerungModul] GetDisplaysteuerungRolleBerechtigung laden erfolgreich';
export const GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_FEHLER =
  '[DisplaysteuerungModul] GetDisplaysteuerungRolleBerechtigung Ladefehler';
export const GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetDisplaysteuerungRolleBerechtigung nicht ausgeführt (evtl. Offline)';

export class GetDisplaysteuerungRolleBerechtigungAction {
  readonly type = GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungRolleBerechtigungAusfuehrenAction {
  readonly type = GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * rolle_id tells a reducer which role the result belongs to when several roles are loaded at once.
 */
export class GetDisplaysteuerungRolleBerechtigungErfolgreichAction {
  readonly type = GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps rolle_id too, so a failed load can be marked on the role concerned instead of on all of
 * them.
 */
export class GetDisplaysteuerungRolleBerechtigungFehlerAction {
  readonly type = GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungRolleBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_DISPLAYSTEUERUNG_ROLLE_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  /**
   * No rolle_id is taken here, so the role is known to a handler only if the caller placed it in
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetDisplaysteuerungRolleBerechtigungActions =
  | GetDisplaysteuerungRolleBerechtigungAction
  | GetDisplaysteuerungRolleBerechtigungErfolgreichAction
  | GetDisplaysteuerungRolleBerechtigungFehlerAction;
