// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the Pruefaufgaben of one Checkliste within a Pruefplan. Two ids
 * name the list, and no aufgabe_id is needed because the tasks are not requested one by one. The
 * ids go from the load action into the execute step and the result actions, so a late result can
 * still be matched to its list.
 */
export const GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN = '[QschecksModul] GetPruefplanPruefaufgabenAdmin laden';
export const GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanPruefaufgabenAdmin ausführen';
export const GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanPruefaufgabenAdmin laden erfolgreich';
export const GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_FEHLER = '[QschecksModul] GetPruefplanPruefaufgabenAdmin Ladefehler';
export const GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanPruefaufgabenAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanPruefaufgabenAdminAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN;

  /**
   * optPayload comes last and defaults to null, so callers can leave it out; passing undefined
   * also gives null.
   */
  constructor(
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the load action but another type, so the two steps can be handled
 * separately.
 */
export class GetPruefplanPruefaufgabenAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefaufgabenAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefaufgabenAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_FEHLER;

  /**
   * Keeps both ids next to the error, so the failure can be shown at the list concerned while
   * other lists stay untouched.
   */
  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefaufgabenAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanPruefaufgabenAdminActions =
  | GetPruefplanPruefaufgabenAdminAction
  | GetPruefplanPruefaufgabenAdminErfolgreichAction
  | GetPruefplanPruefaufgabenAdminFehlerAction;
