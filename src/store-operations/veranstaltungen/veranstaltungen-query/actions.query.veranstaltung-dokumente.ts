// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Dokument } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Describes the loading of the document list of one Veranstaltung. Its type strings differ from
 * those of the single-document query by just one letter, the final e of Dokumente, so use the
 * constants rather than typing the text. The success and failure actions repeat the
 * veranstaltung_id, which lets a reducer keep one list per Veranstaltung.
 */
export const GET_VERANSTALTUNG_DOKUMENTE = '[VeranstaltungenModul] GetVeranstaltungDokumente laden';
export const GET_VERANSTALTUNG_DOKUMENTE_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungDokumente ausführen';
export const GET_VERANSTALTUNG_DOKUMENTE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDokumente laden erfolgreich';
export const GET_VERANSTALTUNG_DOKUMENTE_FEHLER = '[VeranstaltungenModul] GetVeranstaltungDokumente Ladefehler';
export const GET_VERANSTALTUNG_DOKUMENTE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDokumente nicht ausgeführt (evtl. Offline)';

/**
 * Called with just an id, for example 'v1', it yields veranstaltung_id 'v1' and optPayload null.
 */
export class GetVeranstaltungDokumenteAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDokumenteAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is an array, so a Veranstaltung without documents can be reported as an empty list,
 * which differs from not loaded yet.
 */
export class GetVeranstaltungDokumenteErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_ERFOLGREICH;

  constructor(
    readonly payload: Dokument[],
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDokumenteFehlerAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no veranstaltung_id, so lists kept per id cannot be updated from it directly.
 */
export class GetVeranstaltungDokumenteNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENTE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDokumenteActions =
  GetVeranstaltungDokumenteAction | GetVeranstaltungDokumenteErfolgreichAction | GetVeranstaltungDokumenteFehlerAction;
