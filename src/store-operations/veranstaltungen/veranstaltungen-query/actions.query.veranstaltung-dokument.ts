// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Covers the loading of one document, addressed by the Veranstaltung's id and its own. Unlike a
 * query with a typed result, the success action has no payload: it reports that the load succeeded
 * for these ids, but does not bring the document into the store. A failure does carry its
 * RequestError, and the union at the end collects the actions meant for reducers.
 */
export const GET_VERANSTALTUNG_DOKUMENT = '[VeranstaltungenModul] GetVeranstaltungDokument laden';
export const GET_VERANSTALTUNG_DOKUMENT_AUSFUEHREN = '[VeranstaltungenModul] GetVeranstaltungDokument ausführen';
export const GET_VERANSTALTUNG_DOKUMENT_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDokument laden erfolgreich';
export const GET_VERANSTALTUNG_DOKUMENT_FEHLER = '[VeranstaltungenModul] GetVeranstaltungDokument Ladefehler';
export const GET_VERANSTALTUNG_DOKUMENT_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDokument nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungDokumentAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDokumentAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the load action; code that needs the content cannot get it from a
 * field of its own here.
 */
export class GetVeranstaltungDokumentErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_ERFOLGREICH;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The only action of this operation with a payload, which is the error.
 */
export class GetVeranstaltungDokumentFehlerAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no ids, so it cannot say by itself which document was not loaded.
 */
export class GetVeranstaltungDokumentNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDokumentActions =
  GetVeranstaltungDokumentAction | GetVeranstaltungDokumentErfolgreichAction | GetVeranstaltungDokumentFehlerAction;
