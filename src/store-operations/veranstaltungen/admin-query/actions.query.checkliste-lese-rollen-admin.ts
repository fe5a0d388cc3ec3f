// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages of a query by checkliste_id: trigger, execution, success, failure and not
 * executed. Success and failure repeat the id, so results of several checklists can be kept apart
 * even when they arrive in a different order from the triggers.
 */
export const GET_CHECKLISTE_LESE_ROLLEN_ADMIN = '[VeranstaltungenModul] GetChecklisteLeseRollenAdmin laden';
export const GET_CHECKLISTE_LESE_ROLLEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetChecklisteLeseRollenAdmin ausführen';
export const GET_CHECKLISTE_LESE_ROLLEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetChecklisteLeseRollenAdmin laden erfolgreich';
export const GET_CHECKLISTE_LESE_ROLLEN_ADMIN_FEHLER = '[VeranstaltungenModul] GetChecklisteLeseRollenAdmin Ladefehler';
export const GET_CHECKLISTE_LESE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetChecklisteLeseRollenAdmin nicht ausgeführt (evtl. Offline)';

export class GetChecklisteLeseRollenAdminAction {
  readonly type = GET_CHECKLISTE_LESE_ROLLEN_ADMIN;

  /**
   * An omitted or undefined optPayload is stored as null, so handlers need to test for null and
   * not for undefined.
   */
  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteLeseRollenAdminAusfuehrenAction {
  readonly type = GET_CHECKLISTE_LESE_ROLLEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteLeseRollenAdminErfolgreichAction {
  readonly type = GET_CHECKLISTE_LESE_ROLLEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the success payload, this one has a declared type, so its fields can be read without a
 * cast once type has been checked.
 */
export class GetChecklisteLeseRollenAdminFehlerAction {
  readonly type = GET_CHECKLISTE_LESE_ROLLEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly checkliste_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetChecklisteLeseRollenAdminNichtAusgefuehrtAction {
  readonly type = GET_CHECKLISTE_LESE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT;

  /**
   * The sole argument is optPayload; an id passed here would land in that field without a type
   * error, because it accepts unknown.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetChecklisteLeseRollenAdminActions =
  | GetChecklisteLeseRollenAdminAction
  | GetChecklisteLeseRollenAdminErfolgreichAction
  | GetChecklisteLeseRollenAdminFehlerAction;
