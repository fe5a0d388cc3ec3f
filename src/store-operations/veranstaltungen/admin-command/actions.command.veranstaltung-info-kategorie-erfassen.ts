// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungInfoKategorieErfassenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Declares the actions through which PostVeranstaltungInfoKategorieErfassen is announced and its
 * outcome reported. All five classes have type and optPayload; what else they hold depends on the
 * stage, with the request in four of them and a payload in the success and failure actions. Code
 * that receives the exported union must therefore check type before reading payload, because the
 * start action has no such field.
 */
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieErfassen laden';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieErfassen ausführen';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieErfassen laden erfolgreich';
/**
 * Reads "Ladefehler" although the operation is a POST; the wording is a label, and matching uses
 * the whole string.
 */
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieErfassen Ladefehler';
export const POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungInfoKategorieErfassen nicht ausgeführt (evtl. Offline)';

export class PostVeranstaltungInfoKategorieErfassenAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN;

  constructor(
    readonly veranstaltungInfoKategorieErfassenRequest: VeranstaltungInfoKategorieErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same two arguments as the start action, so one can be built from the other by passing
 * both fields on.
 */
export class PostVeranstaltungInfoKategorieErfassenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungInfoKategorieErfassenRequest: VeranstaltungInfoKategorieErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungInfoKategorieErfassenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungInfoKategorieErfassenRequest: VeranstaltungInfoKategorieErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload and optPayload are separate: the first is the error itself, the second is the creator's
 * own extra value and may be null.
 */
export class PostVeranstaltungInfoKategorieErfassenFehlerAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungInfoKategorieErfassenRequest: VeranstaltungInfoKategorieErfassenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungInfoKategorieErfassenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_INFO_KATEGORIE_ERFASSEN_NICHT_AUSGEFUEHRT;

  /**
   * Passing the original request as the argument stores it under optPayload, where its type is
   * lost and has to be restored by the reader.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungInfoKategorieErfassenActions =
  | PostVeranstaltungInfoKategorieErfassenAction
  | PostVeranstaltungInfoKategorieErfassenErfolgreichAction
  | PostVeranstaltungInfoKategorieErfassenFehlerAction;
