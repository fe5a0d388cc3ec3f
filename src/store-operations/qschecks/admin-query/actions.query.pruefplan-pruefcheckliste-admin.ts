// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading one Checkliste of a Pruefplan. The plan id and the checklist id
 * are set when loading starts and come back with success or failure, so a reducer needs no record
 * of its own of what was asked. Execute and not-executed are actions too, but lie outside the
 * reducer union.
 */
export const GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN = '[QschecksModul] GetPruefplanPruefchecklisteAdmin laden';
export const GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_AUSFUEHREN =
  '[QschecksModul] GetPruefplanPruefchecklisteAdmin ausführen';
export const GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanPruefchecklisteAdmin laden erfolgreich';
export const GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_FEHLER = '[QschecksModul] GetPruefplanPruefchecklisteAdmin Ladefehler';
export const GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanPruefchecklisteAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanPruefchecklisteAdminAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN;

  /**
   * The checklist is requested together with its plan; there is no way to build this action with
   * checkliste_id alone.
   */
  constructor(
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefchecklisteAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The answer is typed as unknown, so TypeScript permits no property access until the reader has
 * checked or cast it.
 */
export class GetPruefplanPruefchecklisteAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefchecklisteAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the failure action in having no RequestError, so code that shows error details must
 * not expect a payload here.
 */
export class GetPruefplanPruefchecklisteAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_PRUEFCHECKLISTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanPruefchecklisteAdminActions =
  | GetPruefplanPruefchecklisteAdminAction
  | GetPruefplanPruefchecklisteAdminErfolgreichAction
  | GetPruefplanPruefchecklisteAdminFehlerAction;
