// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * All five texts name the same operation, so in an action log the stages of one query can be found
 * by the shared middle part.
 */
export const GET_VERANSTALTUNG_DIENSTPLAN_ADMIN = '[VeranstaltungenModul] GetVeranstaltungDienstplanAdmin laden';
export const GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungDienstplanAdmin ausführen';
export const GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDienstplanAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungDienstplanAdmin Ladefehler';
export const GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDienstplanAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungDienstplanAdminAction {
  /**
   * Must stay readonly: without it the field would be a plain string and narrowing the union by
   * type would stop working.
   */
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer typed with the union below does not know this type; it is meant for handlers outside
 * that union.
 */
export class GetVeranstaltungDienstplanAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the event id beside the result, so that rosters of several events loaded at once are not
 * mixed up.
 */
export class GetVeranstaltungDienstplanAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same argument order as the success action, but the compiler accepts only a RequestError
 * in first place, so the two outcomes are not interchangeable.
 */
export class GetVeranstaltungDienstplanAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Can be created without arguments, in which case optPayload is null and the action says only that
 * some roster request was not executed.
 */
export class GetVeranstaltungDienstplanAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDienstplanAdminActions =
  | GetVeranstaltungDienstplanAdminAction
  | GetVeranstaltungDienstplanAdminErfolgreichAction
  | GetVeranstaltungDienstplanAdminFehlerAction;
