// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the Checklisten of one Pruefplan. The plan id is the sole
 * parameter; it is repeated in the result actions so that they can be matched to the request.
 * Names and strings differ from the single-checklist operation by just one letter, N, so take care
 * when importing.
 */
export const GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN = '[QschecksModul] GetPruefplanPruefchecklistenAdmin laden';
export const GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_AUSFUEHREN =
  '[QschecksModul] GetPruefplanPruefchecklistenAdmin ausführen';
export const GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanPruefchecklistenAdmin laden erfolgreich';
/**
 * Failure has a type of its own, separate from not-executed, so a reducer can treat an error
 * differently from a request that was not run.
 */
export const GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_FEHLER =
  '[QschecksModul] GetPruefplanPruefchecklistenAdmin Ladefehler';
export const GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanPruefchecklistenAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanPruefchecklistenAdminAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer typed with the union below does not see this action, so a loading flag belongs to the
 * load action instead.
 */
export class GetPruefplanPruefchecklistenAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefchecklistenAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefchecklistenAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_FEHLER;

  /**
   * For an error e on plan 'a', the fields are payload e, pruefplan_id 'a' and optPayload null.
   */
  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefchecklistenAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanPruefchecklistenAdminActions =
  | GetPruefplanPruefchecklistenAdminAction
  | GetPruefplanPruefchecklistenAdminErfolgreichAction
  | GetPruefplanPruefchecklistenAdminFehlerAction;
