// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the Pruefobjekte that belong to one Pruefplan. Loading starts
 * with the pruefplan_id, and the success or failure action returns it beside the data or the
 * error. Reducers are meant to handle the start and these two results; the execute and
 * not-executed actions are left out of their union.
 */
export const GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN = '[QschecksModul] GetPruefplanPruefobjekteAdmin laden';
export const GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanPruefobjekteAdmin ausführen';
export const GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanPruefobjekteAdmin laden erfolgreich';
export const GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_FEHLER = '[QschecksModul] GetPruefplanPruefobjekteAdmin Ladefehler';
export const GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanPruefobjekteAdmin nicht ausgeführt (evtl. Offline)';

/**
 * An instance holds just its type and what the caller passed in; it starts no request by itself
 * until something listening for the type reacts.
 */
export class GetPruefplanPruefobjekteAdminAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefobjekteAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefobjekteAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefobjekteAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_FEHLER;

  /**
   * RequestError is imported as a type only, so this use adds no runtime dependency on the store
   * module.
   */
  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that sets a loading flag on the load action gets no matching end through its union
 * when this action follows.
 */
export class GetPruefplanPruefobjekteAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanPruefobjekteAdminActions =
  | GetPruefplanPruefobjekteAdminAction
  | GetPruefplanPruefobjekteAdminErfolgreichAction
  | GetPruefplanPruefobjekteAdminFehlerAction;
