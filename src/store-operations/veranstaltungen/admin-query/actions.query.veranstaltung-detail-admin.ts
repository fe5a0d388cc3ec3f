// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * "laden" asks for the data and "ausführen" marks the execution. They are distinct types, so a
 * handler for one does not fire on the other.
 */
export const GET_VERANSTALTUNG_DETAIL_ADMIN = '[VeranstaltungenModul] GetVeranstaltungDetailAdmin laden';
export const GET_VERANSTALTUNG_DETAIL_ADMIN_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungDetailAdmin ausführen';
export const GET_VERANSTALTUNG_DETAIL_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDetailAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_DETAIL_ADMIN_FEHLER = '[VeranstaltungenModul] GetVeranstaltungDetailAdmin Ladefehler';
export const GET_VERANSTALTUNG_DETAIL_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDetailAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Holds plain readonly fields and no logic; creating it has no effect until it is dispatched.
 */
export class GetVeranstaltungDetailAdminAction {
  readonly type = GET_VERANSTALTUNG_DETAIL_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Kept out of the union below, which leaves reducers with the request and its two outcomes.
 */
export class GetVeranstaltungDetailAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DETAIL_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * For the same event, veranstaltung_id here equals the one in the load action only if the
 * dispatcher passes it on; the class neither fills it in nor checks it.
 */
export class GetVeranstaltungDetailAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DETAIL_ADMIN_ERFOLGREICH;

  /**
   * Since payload accepts any value, passing the event id first by mistake is not reported as a
   * wrong type. The compiler complains only if the second argument is then missing or not a
   * string.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDetailAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_DETAIL_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Only optPayload can link this action to a particular event, as there is no id field.
 */
export class GetVeranstaltungDetailAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DETAIL_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDetailAdminActions =
  | GetVeranstaltungDetailAdminAction
  | GetVeranstaltungDetailAdminErfolgreichAction
  | GetVeranstaltungDetailAdminFehlerAction;
