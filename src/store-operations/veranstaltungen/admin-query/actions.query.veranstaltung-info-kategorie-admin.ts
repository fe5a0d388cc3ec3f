// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Describes the stages of an admin query that is addressed by two ids, veranstaltung_id and
 * kagetorieId. Both ids travel from the request into the success and failure actions, so a reducer
 * can file the result under the exact pair that was asked for. The type constants differ from
 * those of the Kategorien query by a single "n", and that letter is what keeps the two operations
 * apart in the store. The union at the end of the file covers request, success and failure.
 */
export const GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN = '[VeranstaltungenModul] GetVeranstaltungInfoKategorieAdmin laden';
export const GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorieAdmin ausführen';
export const GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorieAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorieAdmin Ladefehler';
export const GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungInfoKategorieAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungInfoKategorieAdminAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN;

  /**
   * Both ids are plain strings, so the compiler does not notice when they are swapped; the
   * Veranstaltung comes first.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly kagetorieId: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungInfoKategorieAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly kagetorieId: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungInfoKategorieAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_ERFOLGREICH;

  /**
   * The result moves to the front and pushes both ids back one place compared with the request
   * action.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly kagetorieId: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungInfoKategorieAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly kagetorieId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither id is carried here, unlike in the other classes of this operation.
 */
export class GetVeranstaltungInfoKategorieAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_INFO_KATEGORIE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungInfoKategorieAdminActions =
  | GetVeranstaltungInfoKategorieAdminAction
  | GetVeranstaltungInfoKategorieAdminErfolgreichAction
  | GetVeranstaltungInfoKategorieAdminFehlerAction;
