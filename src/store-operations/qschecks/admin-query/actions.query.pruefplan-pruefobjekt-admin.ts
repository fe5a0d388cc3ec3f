// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading one Pruefobjekt of a Pruefplan. Plan id and object id together
 * address it, and they accompany the operation from the load action to success or failure. If the
 * request is not run, a separate action says so, without ids and without an error.
 */
export const GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN = '[QschecksModul] GetPruefplanPruefobjektAdmin laden';
export const GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanPruefobjektAdmin ausführen';
export const GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanPruefobjektAdmin laden erfolgreich';
export const GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_FEHLER = '[QschecksModul] GetPruefplanPruefobjektAdmin Ladefehler';
export const GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanPruefobjektAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanPruefobjektAdminAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN;

  /**
   * Parameter properties: the constructor both declares and sets the fields, so renaming a
   * parameter also renames what reducers read.
   */
  constructor(
    readonly pruefplan_id: string,
    readonly pruefobjekt_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefobjektAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly pruefobjekt_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Both ids are repeated because the payload is unknown and cannot be relied on, by its type, to
 * name the object it describes.
 */
export class GetPruefplanPruefobjektAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly pruefobjekt_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefobjektAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly pruefobjekt_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefobjektAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_PRUEFOBJEKT_ADMIN_NICHT_AUSGEFUEHRT;

  /**
   * optPayload is the sole link back to the caller, so a caller that needs to react to this case
   * should set it.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanPruefobjektAdminActions =
  | GetPruefplanPruefobjektAdminAction
  | GetPruefplanPruefobjektAdminErfolgreichAction
  | GetPruefplanPruefobjektAdminFehlerAction;
