// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * The plural form stands for the list query, with one request per event, while the singular
 * constants take a dokumentId as well.
 */
export const GET_VERANSTALTUNG_DOKUMENTE_ADMIN = '[VeranstaltungenModul] GetVeranstaltungDokumenteAdmin laden';
export const GET_VERANSTALTUNG_DOKUMENTE_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungDokumenteAdmin ausführen';
export const GET_VERANSTALTUNG_DOKUMENTE_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDokumenteAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_DOKUMENTE_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungDokumenteAdmin Ladefehler';
export const GET_VERANSTALTUNG_DOKUMENTE_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDokumenteAdmin nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungDokumenteAdminAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_ADMIN;

  /**
   * There is no document id here, and a second argument lands in optPayload. As that is unknown, a
   * dokumentId passed by mistake compiles and is not treated as an id.
   */
  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Absent from the union below, so a reducer is not expected to change state when it is dispatched.
 */
export class GetVeranstaltungDokumenteAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Brings the list together with the event it was asked for. Whether an empty list is possible
 * cannot be read from the type, as payload is unknown.
 */
export class GetVeranstaltungDokumenteAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports the failure for the whole list of one event, not for a single document.
 */
export class GetVeranstaltungDokumenteAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Distinct from the failure action so that a skipped request need not be handled as an error.
 */
export class GetVeranstaltungDokumenteAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDokumenteAdminActions =
  | GetVeranstaltungDokumenteAdminAction
  | GetVeranstaltungDokumenteAdminErfolgreichAction
  | GetVeranstaltungDokumenteAdminFehlerAction;
