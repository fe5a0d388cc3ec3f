// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Carries a permission query for a single document of a Veranstaltung through the store. Two ids
 * name the target, and the load, execute, success and failure actions all hold both, so results
 * for different documents of the same Veranstaltung stay distinguishable. The constants are the
 * discriminators: a reducer compares type with them, and TypeScript then knows which fields exist.
 */
export const GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG =
  '[VeranstaltungenModul] GetVeranstaltungDokumentBerechtigung laden';
export const GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungDokumentBerechtigung ausführen';
export const GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungDokumentBerechtigung laden erfolgreich';
export const GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungDokumentBerechtigung Ladefehler';
export const GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungDokumentBerechtigung nicht ausgeführt (evtl. Offline)';

/**
 * Both ids are plain strings, so the compiler does not notice if they are swapped; the order is
 * Veranstaltung first, then document.
 */
export class GetVeranstaltungDokumentBerechtigungAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDokumentBerechtigungAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that caches this payload needs both ids in its key, as the permission belongs to one
 * document.
 */
export class GetVeranstaltungDokumentBerechtigungErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: DokumentBerechtigung,
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error takes the first position and shifts the ids by one compared with the load action.
 */
export class GetVeranstaltungDokumentBerechtigungFehlerAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly dokument_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Names neither the Veranstaltung nor the document, so a pending state kept per document cannot be
 * reset from its fields alone.
 */
export class GetVeranstaltungDokumentBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DOKUMENT_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDokumentBerechtigungActions =
  | GetVeranstaltungDokumentBerechtigungAction
  | GetVeranstaltungDokumentBerechtigungErfolgreichAction
  | GetVeranstaltungDokumentBerechtigungFehlerAction;
