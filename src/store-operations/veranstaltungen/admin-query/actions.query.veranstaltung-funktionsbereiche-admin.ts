// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The plural FUNKTIONSBEREICHE covers all areas of an event in one query, in contrast to the
 * constants that work on a single area.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheAdmin laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheAdmin ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheAdmin Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereicheAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Gives reducers the event id before any data is there, so they can mark that event as loading.
 */
export class GetVeranstaltungFunktionsbereicheAdminAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the load action in nothing but its type, so the type string alone decides which
 * handlers respond.
 */
export class GetVeranstaltungFunktionsbereicheAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Both this action and the load action reach the reducer, but only after narrowing on this type
 * does the compiler allow access to payload.
 */
export class GetVeranstaltungFunktionsbereicheAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_FEHLER;

  /**
   * A RequestError is required, so a caught value of type unknown has to be narrowed or converted
   * before it is passed in.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer typed with the union below cannot react to this outcome; a handler that wants to must
 * name this class itself.
 */
export class GetVeranstaltungFunktionsbereicheAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereicheAdminActions =
  | GetVeranstaltungFunktionsbereicheAdminAction
  | GetVeranstaltungFunktionsbereicheAdminErfolgreichAction
  | GetVeranstaltungFunktionsbereicheAdminFehlerAction;
