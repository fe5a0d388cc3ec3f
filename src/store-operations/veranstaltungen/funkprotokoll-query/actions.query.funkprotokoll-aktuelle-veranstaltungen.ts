// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages that take one load without parameters through the store: a trigger, an
 * execute message, and an outcome of success, failure or not executed. Reducers and effects tell
 * them apart by the type string alone, so the five texts must stay distinct. The matching effect
 * listens for the plain load text and answers with the success or failure class, passing the
 * caller's optPayload on unchanged.
 */
export const GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN =
  '[VeranstaltungenModul] GetFunkprotokollAktuelleVeranstaltungen laden';
export const GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_AUSFUEHREN =
  '[VeranstaltungenModul] GetFunkprotokollAktuelleVeranstaltungen ausführen';
export const GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_ERFOLGREICH =
  '[VeranstaltungenModul] GetFunkprotokollAktuelleVeranstaltungen laden erfolgreich';
export const GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_FEHLER =
  '[VeranstaltungenModul] GetFunkprotokollAktuelleVeranstaltungen Ladefehler';
export const GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetFunkprotokollAktuelleVeranstaltungen nicht ausgeführt (evtl. Offline)';

export class GetFunkprotokollAktuelleVeranstaltungenAction {
  /**
   * The constant has a literal type, so testing this field narrows the union at the end to one
   * class.
   */
  readonly type = GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Not part of the reducer union below, so a reducer typed with that union cannot handle it.
 */
export class GetFunkprotokollAktuelleVeranstaltungenAusfuehrenAction {
  readonly type = GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunkprotokollAktuelleVeranstaltungenErfolgreichAction {
  readonly type = GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_ERFOLGREICH;

  /**
   * The response is untyped here; a reader must narrow or cast payload before using its fields.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollAktuelleVeranstaltungenFehlerAction {
  readonly type = GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunkprotokollAktuelleVeranstaltungenNichtAusgefuehrtAction {
  readonly type = GET_FUNKPROTOKOLL_AKTUELLE_VERANSTALTUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunkprotokollAktuelleVeranstaltungenActions =
  | GetFunkprotokollAktuelleVeranstaltungenAction
  | GetFunkprotokollAktuelleVeranstaltungenErfolgreichAction
  | GetFunkprotokollAktuelleVeranstaltungenFehlerAction;
