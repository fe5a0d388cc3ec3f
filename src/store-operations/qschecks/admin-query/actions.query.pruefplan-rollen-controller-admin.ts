// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The effect for this operation imports this constant, so the action and its listener share one
 * string. It differs from the Pruefer variant only in the word Controller, and both must stay
 * distinct because NgRx matches on the whole text.
 */
export const GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN = '[QschecksModul] GetPruefplanRollenControllerAdmin laden';
export const GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_AUSFUEHREN =
  '[QschecksModul] GetPruefplanRollenControllerAdmin ausführen';
export const GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanRollenControllerAdmin laden erfolgreich';
export const GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_FEHLER =
  '[QschecksModul] GetPruefplanRollenControllerAdmin Ladefehler';
export const GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanRollenControllerAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Starts the load for one plan. With new GetPruefplanRollenControllerAdminAction('p1'),
 * pruefplan_id is 'p1' and optPayload falls back to null.
 */
export class GetPruefplanRollenControllerAdminAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the load action, so only the type string tells the two apart at run time.
 */
export class GetPruefplanRollenControllerAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats pruefplan_id beside the response, because payload is typed unknown and doesn't say which
 * plan it belongs to.
 */
export class GetPruefplanRollenControllerAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload holds the error rather than data, so check type before reading it.
 */
export class GetPruefplanRollenControllerAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no pruefplan_id; a receiver can identify the plan only if the sender put it into
 * optPayload.
 */
export class GetPruefplanRollenControllerAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_CONTROLLER_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanRollenControllerAdminActions =
  | GetPruefplanRollenControllerAdminAction
  | GetPruefplanRollenControllerAdminErfolgreichAction
  | GetPruefplanRollenControllerAdminFehlerAction;
