// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading one Pruefplan in the admin area. The pruefplan_id given to the
 * load action is repeated in the execute, success and failure actions, which lets a result be
 * matched to its request. The strings are what the store compares, so they must stay unique across
 * the application.
 */
export const GET_PRUEFPLAN_ADMIN = '[QschecksModul] GetPruefplanAdmin laden';
export const GET_PRUEFPLAN_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanAdmin ausführen';
export const GET_PRUEFPLAN_ADMIN_ERFOLGREICH = '[QschecksModul] GetPruefplanAdmin laden erfolgreich';
export const GET_PRUEFPLAN_ADMIN_FEHLER = '[QschecksModul] GetPruefplanAdmin Ladefehler';
export const GET_PRUEFPLAN_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanAdminAction {
  readonly type = GET_PRUEFPLAN_ADMIN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the id, so a handler can build the request without looking back at the load action.
 */
export class GetPruefplanAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_ADMIN_ERFOLGREICH;

  /**
   * With only an answer and the id 'a' given, optPayload becomes null, not undefined.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no pruefplan_id, so a listener cannot tell from it which plan was left unloaded, unless
 * optPayload says so.
 */
export class GetPruefplanAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanAdminActions =
  GetPruefplanAdminAction | GetPruefplanAdminErfolgreichAction | GetPruefplanAdminFehlerAction;
