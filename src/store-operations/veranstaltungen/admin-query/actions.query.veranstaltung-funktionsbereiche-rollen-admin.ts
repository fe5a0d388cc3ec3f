// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Holds the action types and classes for the admin query on the Funktionsbereiche roles of one
 * Veranstaltung, without the "Alle" of its sibling. A request starts with the veranstaltung_id,
 * and the success and failure actions hand that id back together with the payload or the error.
 * Because each type constant is a string literal, the union at the end of the file is
 * discriminated by type. The Ausfuehren and NichtAusgefuehrt actions exist as classes but do not
 * belong to the union.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdmin laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdmin ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdmin Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungFunktionsbereicheRollenAdminAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN;

  /**
   * optPayload falls back to null when it is omitted or passed as undefined, so readers of the
   * field can test for null alone.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheRollenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheRollenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the RequestError, whereas the success action uses the same field name for the
 * result; check type before reading it.
 */
export class GetVeranstaltungFunktionsbereicheRollenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Constructed with optPayload alone, so the id has to travel inside it if a handler needs it.
 */
export class GetVeranstaltungFunktionsbereicheRollenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereicheRollenAdminActions =
  | GetVeranstaltungFunktionsbereicheRollenAdminAction
  | GetVeranstaltungFunktionsbereicheRollenAdminErfolgreichAction
  | GetVeranstaltungFunktionsbereicheRollenAdminFehlerAction;
