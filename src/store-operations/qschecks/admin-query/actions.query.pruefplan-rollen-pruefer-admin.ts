// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Dispatching an action with this type is what the Pruefer effect waits for. The four constants
 * after it name the other stages and need texts of their own, or a switch on type would mix the
 * stages up.
 */
export const GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN = '[QschecksModul] GetPruefplanRollenPrueferAdmin laden';
export const GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanRollenPrueferAdmin ausführen';
export const GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanRollenPrueferAdmin laden erfolgreich';
export const GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_FEHLER = '[QschecksModul] GetPruefplanRollenPrueferAdmin Ladefehler';
export const GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanRollenPrueferAdmin nicht ausgeführt (evtl. Offline)';

/**
 * The id given here travels through the effect into the request and then into the success or
 * failure action. An omitted or undefined optPayload becomes null.
 */
export class GetPruefplanRollenPrueferAdminAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a member of the reducer union below, so a reducer typed with that union can't name this type
 * in a case.
 */
export class GetPruefplanRollenPrueferAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The constructor takes the response first, then the values of the triggering action in their
 * original order.
 */
export class GetPruefplanRollenPrueferAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps pruefplan_id, so a failed load can be matched to its plan or dispatched again with the
 * same values.
 */
export class GetPruefplanRollenPrueferAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports that the operation did not run, which the type text links to possibly being offline. It
 * holds neither an error nor a plan id.
 */
export class GetPruefplanRollenPrueferAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_ROLLEN_PRUEFER_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanRollenPrueferAdminActions =
  | GetPruefplanRollenPrueferAdminAction
  | GetPruefplanRollenPrueferAdminErfolgreichAction
  | GetPruefplanRollenPrueferAdminFehlerAction;
