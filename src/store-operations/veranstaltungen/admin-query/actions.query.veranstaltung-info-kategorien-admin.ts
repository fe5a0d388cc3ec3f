// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Provides the actions for loading the Info-Kategorien of one Veranstaltung in the admin area. The
 * request needs just the veranstaltung_id, in contrast to the singular Kategorie query, which also
 * takes a kagetorieId. Success and failure return the same id with the result or the error, and
 * optPayload can accompany each stage as free context. Reducers typed with the union at the end of
 * the file see request, success and failure.
 */
export const GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorienAdmin laden';
export const GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorienAdmin ausführen';
export const GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorienAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorienAdmin Ladefehler';
export const GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorienAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungInfoKategorienAdminAction {
  /**
   * The readonly field keeps the literal type of the constant; if it were widened to string, a
   * check on type would no longer narrow the union.
   */
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungInfoKategorienAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload comes first and the id second, so a call written in the order of the request action
 * would put the id into payload.
 */
export class GetVeranstaltungInfoKategorienAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungInfoKategorienAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungInfoKategorienAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungInfoKategorienAdminActions =
  | GetVeranstaltungInfoKategorienAdminAction
  | GetVeranstaltungInfoKategorienAdminErfolgreichAction
  | GetVeranstaltungInfoKategorienAdminFehlerAction;
