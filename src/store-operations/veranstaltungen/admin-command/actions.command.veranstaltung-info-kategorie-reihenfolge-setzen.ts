// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the five action types and classes for PostVeranstaltungInfoKategorieReihenfolgeSetzen.
 * One multi request describes the input and is held by the start, execute, success and failure
 * actions under the same field name, so handlers read it the same way in each. The not-executed
 * action carries optPayload alone. For reducers, a union of start, success and failure is
 * exported, and switching on type narrows it to the class whose fields are then available.
 */
export const POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieReihenfolgeSetzen laden';
/**
 * The type strings for this call and for PostVeranstaltungAktionReihenfolgeSetzen differ only in
 * the operation name, so that part must stay intact to keep their handlers apart.
 */
export const POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieReihenfolgeSetzen ausführen';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieReihenfolgeSetzen laden erfolgreich';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieReihenfolgeSetzen Ladefehler';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieReihenfolgeSetzen nicht ausgeführt (evtl. Offline)';

/**
 * The request is kept as given; no check for empty or duplicate entries takes place here.
 */
export class PostVeranstaltungInfoKategorieReihenfolgeSetzenAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN;

  constructor(
    readonly veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest: VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungInfoKategorieReihenfolgeSetzenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest: VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Since payload is unknown, the request is the only typed source for the order that was asked for.
 */
export class PostVeranstaltungInfoKategorieReihenfolgeSetzenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest: VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the order that was requested, not the one that was in place before, so undoing a change
 * made early needs a value kept elsewhere.
 */
export class PostVeranstaltungInfoKategorieReihenfolgeSetzenFehlerAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungInfoKategorieReihenfolgeSetzenMultiRequest: VeranstaltungInfoKategorieReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungInfoKategorieReihenfolgeSetzenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT;

  /**
   * optPayload defaults to null, so a reader has to allow for null before using it.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungInfoKategorieReihenfolgeSetzenActions =
  | PostVeranstaltungInfoKategorieReihenfolgeSetzenAction
  | PostVeranstaltungInfoKategorieReihenfolgeSetzenErfolgreichAction
  | PostVeranstaltungInfoKategorieReihenfolgeSetzenFehlerAction;
