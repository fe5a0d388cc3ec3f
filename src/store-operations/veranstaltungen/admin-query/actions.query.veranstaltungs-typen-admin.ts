// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Declares the actions for loading the Veranstaltungs-Typen in the admin area. The query is not
 * tied to a single Veranstaltung, so no class here has an id, and the result actions carry just
 * the payload or error and the optional context. Reducers work with the union of request, success
 * and failure.
 */
export const GET_VERANSTALTUNGS_TYPEN_ADMIN = '[VeranstaltungenModul] GetVeranstaltungsTypenAdmin laden';
export const GET_VERANSTALTUNGS_TYPEN_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungsTypenAdmin ausführen';
export const GET_VERANSTALTUNGS_TYPEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungsTypenAdmin laden erfolgreich';
export const GET_VERANSTALTUNGS_TYPEN_ADMIN_FEHLER = '[VeranstaltungenModul] GetVeranstaltungsTypenAdmin Ladefehler';
export const GET_VERANSTALTUNGS_TYPEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungsTypenAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungsTypenAdminAction {
  readonly type = GET_VERANSTALTUNGS_TYPEN_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetVeranstaltungsTypenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNGS_TYPEN_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Holds the complete answer in payload; there is no key to merge by, so a reducer has to decide
 * for itself whether to replace or combine what it already stores.
 */
export class GetVeranstaltungsTypenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNGS_TYPEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungsTypenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNGS_TYPEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same single argument as the request, so the context given there can be passed on
 * unchanged.
 */
export class GetVeranstaltungsTypenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNGS_TYPEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungsTypenAdminActions =
  | GetVeranstaltungsTypenAdminAction
  | GetVeranstaltungsTypenAdminErfolgreichAction
  | GetVeranstaltungsTypenAdminFehlerAction;
