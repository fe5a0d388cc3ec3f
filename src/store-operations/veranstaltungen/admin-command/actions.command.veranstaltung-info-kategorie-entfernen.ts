// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungInfoKategorieEntfernenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Groups the store actions of PostVeranstaltungInfoKategorieEntfernen, with a type string and a
 * class for each stage. The flow they describe begins with a request and ends in a success, a
 * failure or a note that the call was not executed. Success and failure hold the request as their
 * second field, so the outcome can be matched to its input. The code here only describes these
 * stages; the order in which they are dispatched is not enforced.
 */
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieEntfernen laden';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieEntfernen ausführen';
/**
 * Extends the "laden" text by one word, so a startsWith test for the start action would match this
 * one too.
 */
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieEntfernen laden erfolgreich';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieEntfernen Ladefehler';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieEntfernen nicht ausgeführt (evtl. Offline)';

export class PostVeranstaltungInfoKategorieEntfernenAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN;

  constructor(
    readonly veranstaltungInfoKategorieEntfernenRequest: VeranstaltungInfoKategorieEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the union below; code that listens for this action has to name the class or its type
 * string directly.
 */
export class PostVeranstaltungInfoKategorieEntfernenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungInfoKategorieEntfernenRequest: VeranstaltungInfoKategorieEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungInfoKategorieEntfernenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_ERFOLGREICH;

  /**
   * readonly stops reassignment of the fields at compile time only, and does not freeze the
   * request object they point to.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltungInfoKategorieEntfernenRequest: VeranstaltungInfoKategorieEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungInfoKategorieEntfernenFehlerAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungInfoKategorieEntfernenRequest: VeranstaltungInfoKategorieEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither a result nor an error is available at this stage, which is why there is no payload
 * field.
 */
export class PostVeranstaltungInfoKategorieEntfernenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungInfoKategorieEntfernenActions =
  | PostVeranstaltungInfoKategorieEntfernenAction
  | PostVeranstaltungInfoKategorieEntfernenErfolgreichAction
  | PostVeranstaltungInfoKategorieEntfernenFehlerAction;
