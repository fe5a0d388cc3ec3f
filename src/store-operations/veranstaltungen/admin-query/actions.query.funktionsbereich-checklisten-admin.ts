// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes of a query keyed by funktionsbereich_id, not by a
 * checkliste_id. The id goes in with the trigger and comes back in the success and failure
 * actions, which form the reducer union together with the trigger. The execution and not-executed
 * actions stay outside that union.
 */
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAdmin laden';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAdmin ausführen';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAdmin laden erfolgreich';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAdmin Ladefehler';
export const GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunktionsbereichChecklistenAdmin nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichChecklistenAdminAction {
  /**
   * The readonly field takes the literal type of its constant, so checking type in a reducer also
   * reveals which payload is present.
   */
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichChecklistenAdminAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichChecklistenAdminErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_ERFOLGREICH;

  /**
   * For example, the arguments ([], 'f1') give payload [], funktionsbereich_id 'f1' and optPayload
   * null.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichChecklistenAdminFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Says nothing about the Funktionsbereich concerned, so a loading mark kept per id cannot be
 * cleared from this action unless optPayload identifies it.
 */
export class GetFunktionsbereichChecklistenAdminNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_CHECKLISTEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichChecklistenAdminActions =
  | GetFunktionsbereichChecklistenAdminAction
  | GetFunktionsbereichChecklistenAdminErfolgreichAction
  | GetFunktionsbereichChecklistenAdminFehlerAction;
