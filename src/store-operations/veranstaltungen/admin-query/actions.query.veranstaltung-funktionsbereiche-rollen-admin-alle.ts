// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action vocabulary of one admin query keyed by veranstaltung_id: request, execution,
 * success, failure and a not-executed outcome. Each class pins its type to one of the string
 * constants, so checking type narrows the union at the end of the file to the matching class. The
 * success and failure actions repeat the veranstaltung_id next to the result, which lets a reducer
 * assign an answer to the right Veranstaltung. The Ausfuehren and NichtAusgefuehrt classes are
 * left out of that union, so a reducer typed with it cannot match on them.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdminAlle laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdminAlle ausführen';
/**
 * Apart from the word "Alle" this text equals that of the sibling query without it; NgRx matches
 * actions by this string, so the two must stay different.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdminAlle laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdminAlle Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheRollenAdminAlle nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungFunktionsbereicheRollenAdminAlleAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheRollenAdminAlleAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so whoever reads it has to narrow or cast it first.
 */
export class GetVeranstaltungFunktionsbereicheRollenAdminAlleErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheRollenAdminAlleFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes no veranstaltung_id, so a handler can link it to a request just through optPayload.
 */
export class GetVeranstaltungFunktionsbereicheRollenAdminAlleNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ALLE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereicheRollenAdminAlleActions =
  | GetVeranstaltungFunktionsbereicheRollenAdminAlleAction
  | GetVeranstaltungFunktionsbereicheRollenAdminAlleErfolgreichAction
  | GetVeranstaltungFunktionsbereicheRollenAdminAlleFehlerAction;
