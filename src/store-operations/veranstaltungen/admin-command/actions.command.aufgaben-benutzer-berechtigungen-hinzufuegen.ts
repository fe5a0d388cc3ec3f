// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabenBenutzerIdsRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for PostAufgabenBenutzerBerechtigungenHinzufuegen: one type string and
 * one action class for each of five stages. The classes only hold data; nothing here sends a
 * request or changes state. Four of them carry the request, which lets a handler of a success or
 * failure see which input it belongs to. The union at the end leaves out the Ausfuehren and
 * NichtAusgefuehrt classes, so a reducer typed with it does not accept those two.
 */
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenHinzufuegen laden';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenHinzufuegen ausführen';
/**
 * Begins with the complete text of the "laden" string above, so types have to be compared for
 * equality, not by prefix.
 */
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenHinzufuegen laden erfolgreich';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_FEHLER =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenHinzufuegen Ladefehler';
export const POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabenBenutzerBerechtigungenHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostAufgabenBenutzerBerechtigungenHinzufuegenAction {
  /**
   * Being readonly, the field keeps the literal string type of the constant, which is what lets a
   * switch on type narrow the union to one class.
   */
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN;

  constructor(
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabenBenutzerBerechtigungenHinzufuegenAusfuehrenAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabenBenutzerBerechtigungenHinzufuegenErfolgreichAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_ERFOLGREICH;

  /**
   * The result comes before the request here, unlike in the two classes above, where the request
   * is the first argument.
   */
  constructor(
    readonly payload: unknown,
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabenBenutzerBerechtigungenHinzufuegenFehlerAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabenBenutzerIdsRequest: AufgabenBenutzerIdsRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabenBenutzerBerechtigungenHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABEN_BENUTZER_BERECHTIGUNGEN_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  /**
   * The single argument is optPayload; the request is not part of this action.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabenBenutzerBerechtigungenHinzufuegenActions =
  | PostAufgabenBenutzerBerechtigungenHinzufuegenAction
  | PostAufgabenBenutzerBerechtigungenHinzufuegenErfolgreichAction
  | PostAufgabenBenutzerBerechtigungenHinzufuegenFehlerAction;
