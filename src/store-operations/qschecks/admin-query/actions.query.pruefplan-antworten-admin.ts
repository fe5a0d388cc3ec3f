// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the answers of one Pruefplan as a whole; the constants differ
 * from those for a single answer only by ANTWORTEN in place of ANTWORT. A request is known by its
 * pruefplan_id, which the result actions repeat. Success and failure both use the field payload,
 * so type decides whether it holds data or an error.
 */
export const GET_PRUEFPLAN_ANTWORTEN_ADMIN = '[QschecksModul] GetPruefplanAntwortenAdmin laden';
export const GET_PRUEFPLAN_ANTWORTEN_ADMIN_AUSFUEHREN = '[QschecksModul] GetPruefplanAntwortenAdmin ausführen';
export const GET_PRUEFPLAN_ANTWORTEN_ADMIN_ERFOLGREICH = '[QschecksModul] GetPruefplanAntwortenAdmin laden erfolgreich';
export const GET_PRUEFPLAN_ANTWORTEN_ADMIN_FEHLER = '[QschecksModul] GetPruefplanAntwortenAdmin Ladefehler';
export const GET_PRUEFPLAN_ANTWORTEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPruefplanAntwortenAdmin nicht ausgeführt (evtl. Offline)';

export class GetPruefplanAntwortenAdminAction {
  /**
   * A readonly field set from a const keeps its literal type, which lets TypeScript narrow the
   * union in a switch on type.
   */
  readonly type = GET_PRUEFPLAN_ANTWORTEN_ADMIN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAntwortenAdminAusfuehrenAction {
  readonly type = GET_PRUEFPLAN_ANTWORTEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAntwortenAdminErfolgreichAction {
  readonly type = GET_PRUEFPLAN_ANTWORTEN_ADMIN_ERFOLGREICH;

  /**
   * A reducer that stores answers per plan can take the key from pruefplan_id without opening the
   * unknown payload.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPruefplanAntwortenAdminFehlerAction {
  readonly type = GET_PRUEFPLAN_ANTWORTEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplan_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stays outside the reducer union and names no plan.
 */
export class GetPruefplanAntwortenAdminNichtAusgefuehrtAction {
  readonly type = GET_PRUEFPLAN_ANTWORTEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPruefplanAntwortenAdminActions =
  | GetPruefplanAntwortenAdminAction
  | GetPruefplanAntwortenAdminErfolgreichAction
  | GetPruefplanAntwortenAdminFehlerAction;
