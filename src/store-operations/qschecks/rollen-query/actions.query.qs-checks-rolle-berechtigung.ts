// Generated from api/qschecks.yaml by "npm run generate".

import type { QsChecksRolleBerechtigung } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the permissions of one role, chosen by rolle_id. The start
 * action names the role, and the matching effect answers with a success or error action that
 * repeats the id. That repetition matters when loads for several roles overlap, since answers may
 * arrive in a different order than the requests.
 */
export const GET_QS_CHECKS_ROLLE_BERECHTIGUNG = '[QschecksModul] GetQsChecksRolleBerechtigung laden';
export const GET_QS_CHECKS_ROLLE_BERECHTIGUNG_AUSFUEHREN = '[QschecksModul] GetQsChecksRolleBerechtigung ausführen';
export const GET_QS_CHECKS_ROLLE_BERECHTIGUNG_ERFOLGREICH =
  '[QschecksModul] GetQsChecksRolleBerechtigung laden erfolgreich';
export const GET_QS_CHECKS_ROLLE_BERECHTIGUNG_FEHLER = '[QschecksModul] GetQsChecksRolleBerechtigung Ladefehler';
export const GET_QS_CHECKS_ROLLE_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetQsChecksRolleBerechtigung nicht ausgeführt (evtl. Offline)';

export class GetQsChecksRolleBerechtigungAction {
  readonly type = GET_QS_CHECKS_ROLLE_BERECHTIGUNG;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action but its own type, so an effect filtering on the start
 * type does not react to it.
 */
export class GetQsChecksRolleBerechtigungAusfuehrenAction {
  readonly type = GET_QS_CHECKS_ROLLE_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetQsChecksRolleBerechtigungErfolgreichAction {
  readonly type = GET_QS_CHECKS_ROLLE_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: QsChecksRolleBerechtigung,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetQsChecksRolleBerechtigungFehlerAction {
  readonly type = GET_QS_CHECKS_ROLLE_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not include rolle_id; a handler that needs the role must get it from optPayload.
 */
export class GetQsChecksRolleBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_QS_CHECKS_ROLLE_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetQsChecksRolleBerechtigungActions =
  | GetQsChecksRolleBerechtigungAction
  | GetQsChecksRolleBerechtigungErfolgreichAction
  | GetQsChecksRolleBerechtigungFehlerAction;
