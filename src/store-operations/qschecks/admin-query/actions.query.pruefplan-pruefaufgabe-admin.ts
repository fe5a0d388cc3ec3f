// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading a single Pruefaufgabe, which is addressed by a path of three
 * ids: Pruefplan, Checkliste and Aufgabe. The load action brings in the full path, and the
 * execute, success and failure actions repeat it, so a result can be filed in the right place. The
 * not-executed action ends the operation without data or error.
 */
export const GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN = '[QschecksModul] GetPruefplanPruefaufgabeAdmin laden';
export const GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanPruefaufgabeAdmin ausführen';
export const GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetPruefplanPruefaufgabeAdmin laden erfolgreich';
export const GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_FEHLER = '[QschecksModul] GetPruefplanPruefaufgabeAdmin Ladefehler';
export const GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanPruefaufgabeAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanPruefaufgabeAdminAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN;

  /**
   * The three ids share the type string and go by position, from the outermost to the innermost; a
   * mix-up would compile and ask for the wrong task.
   */
  constructor(
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefaufgabeAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefaufgabeAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_ERFOLGREICH;

  /**
   * The payload goes in front, which shifts the ids one place compared with the load action.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanPruefaufgabeAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly checkliste_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops the path of ids, so state kept per task cannot be reset from this action alone, only by
 * way of optPayload.
 */
export class GetPruefplanPruefaufgabeAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_PRUEFAUFGABE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanPruefaufgabeAdminActions =
  | GetPruefplanPruefaufgabeAdminAction
  | GetPruefplanPruefaufgabeAdminErfolgreichAction
  | GetPruefplanPruefaufgabeAdminFehlerAction;
