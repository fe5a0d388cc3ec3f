// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for one query that is keyed by checkliste_id. Each class
 * pairs a fixed type string with its data, and the closing union gathers the trigger, success and
 * failure actions for reducers. The type strings must stay distinct, since NgRx tells actions
 * apart by them.
 */
export const GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN = '[VeranstaltungenModul] GetChecklisteAbarbeiterRollenAdmin laden';
export const GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetChecklisteAbarbeiterRollenAdmin ausführen';
export const GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetChecklisteAbarbeiterRollenAdmin laden erfolgreich';
export const GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetChecklisteAbarbeiterRollenAdmin Ladefehler';
export const GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetChecklisteAbarbeiterRollenAdmin nicht ausgeführt (evtl. Offline)';

export class GetChecklisteAbarbeiterRollenAdminAction {
  /**
   * readonly keeps the literal type of the constant, which lets a switch on type narrow the union;
   * without it the field would widen to string.
   */
  readonly type = GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the trigger and differs from it in type alone. It is left out of the
 * union below.
 */
export class GetChecklisteAbarbeiterRollenAdminAusfuehrenAction {
  readonly type = GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteAbarbeiterRollenAdminErfolgreichAction {
  readonly type = GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteAbarbeiterRollenAdminFehlerAction {
  readonly type = GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no checkliste_id, so a handler can learn which query was skipped only if the sender put
 * that into optPayload.
 */
export class GetChecklisteAbarbeiterRollenAdminNichtAusgefuehrtAction {
  readonly type = GET_CHECKLISTE_ABARBEITER_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetChecklisteAbarbeiterRollenAdminActions =
  | GetChecklisteAbarbeiterRollenAdminAction
  | GetChecklisteAbarbeiterRollenAdminErfolgreichAction
  | GetChecklisteAbarbeiterRollenAdminFehlerAction;
