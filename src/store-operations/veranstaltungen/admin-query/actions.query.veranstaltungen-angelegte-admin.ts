// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Declares the actions for the admin query on angelegte Veranstaltungen, which takes no id or
 * filter argument. The variants for all, beendete and veröffentlichte Veranstaltungen have classes
 * of the same shape, so the type string is the part that routes a result to the right place.
 * Request, success and failure form the union for reducers; execution and not-executed are
 * separate classes.
 */
export const GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN = '[VeranstaltungenModul] GetVeranstaltungenAngelegteAdmin laden';
export const GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungenAngelegteAdmin ausführen';
export const GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungenAngelegteAdmin laden erfolgreich';
export const GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungenAngelegteAdmin Ladefehler';
export const GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungenAngelegteAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungenAngelegteAdminAction {
  readonly type = GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungenAngelegteAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Structurally equal to the success actions of the sibling list queries; TypeScript tells them
 * apart by the literal in type, not by the class name.
 */
export class GetVeranstaltungenAngelegteAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungenAngelegteAdminFehlerAction {
  readonly type = GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports neither a payload nor an error, so a handler learns just that this query did not run,
 * plus any optPayload.
 */
export class GetVeranstaltungenAngelegteAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGEN_ANGELEGTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungenAngelegteAdminActions =
  | GetVeranstaltungenAngelegteAdminAction
  | GetVeranstaltungenAngelegteAdminErfolgreichAction
  | GetVeranstaltungenAngelegteAdminFehlerAction;
