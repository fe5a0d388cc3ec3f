// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * These strings differ from those of the single-Aktion query only by "Aktionen" in place of
 * "Aktion", so check the import when both are used side by side.
 */
export const GET_VERANSTALTUNG_AKTIONEN_ADMIN = '[VeranstaltungenModul] GetVeranstaltungAktionenAdmin laden';
export const GET_VERANSTALTUNG_AKTIONEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungAktionenAdmin ausführen';
export const GET_VERANSTALTUNG_AKTIONEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungAktionenAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_AKTIONEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungAktionenAdmin Ladefehler';
export const GET_VERANSTALTUNG_AKTIONEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungAktionenAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Needs only the event id, since the query covers the Aktionen of one event and not a single
 * entry.
 */
export class GetVeranstaltungAktionenAdminAction {
  readonly type = GET_VERANSTALTUNG_AKTIONEN_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same shape as the load action, but its own type literal keeps the compiler from
 * accepting one in place of the other.
 */
export class GetVeranstaltungAktionenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_AKTIONEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the veranstaltung_id of the request, so a reducer can file the result under the right
 * event even when answers arrive out of order. The payload is unknown and must be narrowed or cast
 * before its fields are read.
 */
export class GetVeranstaltungAktionenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_AKTIONEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungAktionenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_AKTIONEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungAktionenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_AKTIONEN_ADMIN_NICHT_AUSGEFUEHRT;

  /**
   * Leaving the argument out, or passing undefined, stores null; readers need to test for null
   * only.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungAktionenAdminActions =
  | GetVeranstaltungAktionenAdminAction
  | GetVeranstaltungAktionenAdminErfolgreichAction
  | GetVeranstaltungAktionenAdminFehlerAction;
