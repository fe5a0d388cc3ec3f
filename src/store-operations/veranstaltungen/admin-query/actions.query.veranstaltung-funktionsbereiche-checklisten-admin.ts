// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * CHECKLISTEN is all that separates these from the constants of the plain Funktionsbereiche query.
 * Both queries take just an event id, so a mix-up of the load actions would not show in the
 * arguments.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklistenAdmin laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklistenAdmin ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklistenAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklistenAdmin Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheChecklistenAdmin nicht ausgeführt (evtl. Offline)';

/**
 * The checklists are requested for the areas of one event together; there is no field to pick out
 * a single area.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenAdminAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stays outside the union below, so adding a reducer case for it would first require extending
 * that union.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The event id is given separately because nothing in the type of payload says which event the
 * checklists are from.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps optPayload as the last argument, as the other outcomes do, so data given with the request
 * can be handed on to whoever handles the error.
 */
export class GetVeranstaltungFunktionsbereicheChecklistenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheChecklistenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_CHECKLISTEN_ADMIN_NICHT_AUSGEFUEHRT;

  /**
   * The default applies to undefined only; values such as 0, false or an empty string are kept as
   * passed.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereicheChecklistenAdminActions =
  | GetVeranstaltungFunktionsbereicheChecklistenAdminAction
  | GetVeranstaltungFunktionsbereicheChecklistenAdminErfolgreichAction
  | GetVeranstaltungFunktionsbereicheChecklistenAdminFehlerAction;
