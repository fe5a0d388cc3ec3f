// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The endings separate the stages of one query: requested, being executed, succeeded, failed, and
 * not executed, for which the text names being offline as a possible cause.
 */
export const GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigungenAdmin laden';
export const GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigungenAdmin ausführen';
export const GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigungenAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigungenAdmin Ladefehler';
export const GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungBerechtigungenAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungBerechtigungenAdminAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN;

  /**
   * optPayload is free for the caller's own data. It is typed unknown and defaults to null, so a
   * reader must check it before use.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Mirrors the arguments of the load action, so one can be built from the other without losing the
 * event id or optPayload.
 */
export class GetVeranstaltungBerechtigungenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the event id next to the permissions, because the unknown payload gives no typed way to
 * find out which event they belong to.
 */
export class GetVeranstaltungBerechtigungenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its payload is a typed RequestError, so after narrowing on type a reducer can read the error's
 * fields without a cast, which the success payload does not allow.
 */
export class GetVeranstaltungBerechtigungenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Missing from the union below: a reducer typed with that union sees neither a success nor a
 * failure for a request that ends this way.
 */
export class GetVeranstaltungBerechtigungenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_BERECHTIGUNGEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungBerechtigungenAdminActions =
  | GetVeranstaltungBerechtigungenAdminAction
  | GetVeranstaltungBerechtigungenAdminErfolgreichAction
  | GetVeranstaltungBerechtigungenAdminFehlerAction;
