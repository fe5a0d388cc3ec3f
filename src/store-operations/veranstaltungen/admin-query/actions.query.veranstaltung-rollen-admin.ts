// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Supplies the actions for querying the roles of one Veranstaltung for administration. The request
 * names the veranstaltung_id, and its success and failure counterparts carry that id again, so
 * answers for different Veranstaltungen can be told apart even when they arrive out of order.
 * Reducers get a union of request, success and failure, while the execution and not-executed
 * actions stand beside it.
 */
export const GET_VERANSTALTUNG_ROLLEN_ADMIN = '[VeranstaltungenModul] GetVeranstaltungRollenAdmin laden';
export const GET_VERANSTALTUNG_ROLLEN_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungRollenAdmin ausführen';
export const GET_VERANSTALTUNG_ROLLEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungRollenAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_ROLLEN_ADMIN_FEHLER = '[VeranstaltungenModul] GetVeranstaltungRollenAdmin Ladefehler';
export const GET_VERANSTALTUNG_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungRollenAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungRollenAdminAction {
  readonly type = GET_VERANSTALTUNG_ROLLEN_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the request action, so the type string is what distinguishes the two at
 * runtime and at compile time.
 */
export class GetVeranstaltungRollenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_ROLLEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungRollenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_ROLLEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the id next to the error, so a failure can be recorded for the one Veranstaltung it
 * concerns.
 */
export class GetVeranstaltungRollenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_ROLLEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungRollenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungRollenAdminActions =
  | GetVeranstaltungRollenAdminAction
  | GetVeranstaltungRollenAdminErfolgreichAction
  | GetVeranstaltungRollenAdminFehlerAction;
