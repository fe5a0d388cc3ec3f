// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading a single answer of a Pruefplan, addressed by plan id and answer
 * id together. Both ids pass from the load action into the execute step and on into success or
 * failure, so results of several requests can be told apart. The union at the end leaves out the
 * execute and not-executed actions, because it covers just what a reducer handles.
 */
export const GET_PRUEFPLAN_ANTWORT_ADMIN = '[QschecksModul] GetPruefplanAntwortAdmin laden';
export const GET_PRUEFPLAN_ANTWORT_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanAntwortAdmin ausführen';
export const GET_PRUEFPLAN_ANTWORT_ADMIN_ERFOLGREICH = '[QschecksModul] GetPruefplanAntwortAdmin laden erfolgreich';
export const GET_PRUEFPLAN_ANTWORT_ADMIN_FEHLER = '[QschecksModul] GetPruefplanAntwortAdmin Ladefehler';
export const GET_PRUEFPLAN_ANTWORT_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanAntwortAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanAntwortAdminAction {
  readonly type = GET_PRUEFPLAN_ANTWORT_ADMIN;

  /**
   * Both ids are plain strings, so the compiler does not notice when they are swapped; plan comes
   * first, answer second.
   */
  constructor(
    readonly pruefplan_id: string,
    readonly antwort_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAntwortAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_ANTWORT_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly antwort_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAntwortAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_ANTWORT_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly antwort_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload holds the error rather than data; check type before reading it.
 */
export class GetPruefplanAntwortAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_ANTWORT_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly antwort_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has neither id, so the answer concerned cannot be read from this action.
 */
export class GetPruefplanAntwortAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_ANTWORT_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanAntwortAdminActions =
  GetPruefplanAntwortAdminAction | GetPruefplanAntwortAdminErfolgreichAction | GetPruefplanAntwortAdminFehlerAction;
