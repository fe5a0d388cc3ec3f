// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * One letter separates these names from the DOKUMENTE constants of the list query; mixing them up
 * would send the action to the wrong handlers.
 */
export const GET_VERANSTALTUNG_DOKUMENT_ADMIN = '[VeranstaltungenModul] GetVeranstaltungDokumentAdmin laden';
export const GET_VERANSTALTUNG_DOKUMENT_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungDokumentAdmin ausführen';
export const GET_VERANSTALTUNG_DOKUMENT_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDokumentAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_DOKUMENT_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungDokumentAdmin Ladefehler';
export const GET_VERANSTALTUNG_DOKUMENT_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDokumentAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Two ids are needed, the event and the document within it. Both are strings, so new
 * GetVeranstaltungDokumentAdminAction('d1', 'v1') compiles even when the order is reversed.
 */
export class GetVeranstaltungDokumentAdminAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokumentId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats both ids, as the load action does, so the execution step has all it needs to name the
 * document.
 */
export class GetVeranstaltungDokumentAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokumentId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that stores documents per event needs both ids from here, because payload is unknown.
 */
export class GetVeranstaltungDokumentAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly dokumentId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Names the document that could not be loaded, so an error can be shown for that one without
 * touching others of the same event.
 */
export class GetVeranstaltungDokumentAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly dokumentId: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops both ids, unlike the failure action, so it cannot be tied to a document unless optPayload
 * does so.
 */
export class GetVeranstaltungDokumentAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDokumentAdminActions =
  | GetVeranstaltungDokumentAdminAction
  | GetVeranstaltungDokumentAdminErfolgreichAction
  | GetVeranstaltungDokumentAdminFehlerAction;
