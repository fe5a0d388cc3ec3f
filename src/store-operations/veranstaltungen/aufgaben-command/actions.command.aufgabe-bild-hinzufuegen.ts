// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBildRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Type strings of the add operation. They differ from those of the removal in the operation name,
 * which keeps the two flows apart although both use AufgabeBildRequest.
 */
export const POST_AUFGABE_BILD_HINZUFUEGEN = '[VeranstaltungenModul] PostAufgabeBildHinzufuegen laden';
export const POST_AUFGABE_BILD_HINZUFUEGEN_AUSFUEHREN = '[VeranstaltungenModul] PostAufgabeBildHinzufuegen ausführen';
export const POST_AUFGABE_BILD_HINZUFUEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeBildHinzufuegen laden erfolgreich';
export const POST_AUFGABE_BILD_HINZUFUEGEN_FEHLER = '[VeranstaltungenModul] PostAufgabeBildHinzufuegen Ladefehler';
export const POST_AUFGABE_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeBildHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostAufgabeBildHinzufuegenAction {
  /**
   * readonly keeps the literal type of the constant, so a switch over type narrows the union to
   * the right class.
   */
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats request and optPayload under a second type, so a listener for the starting action does
 * not react to it.
 */
export class PostAufgabeBildHinzufuegenAusfuehrenAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Ends the operation successfully. The response comes first and is unknown, so the compiler
 * demands a check before its contents are used.
 */
export class PostAufgabeBildHinzufuegenErfolgreichAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildHinzufuegenFehlerAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_FEHLER;

  /**
   * The error sits in the same field as the response does on success; only type tells which one it
   * is.
   */
  constructor(
    readonly payload: RequestError,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stands apart from the failure action: there is no RequestError to show, and reducers typed with
 * the union below do not receive it as a case.
 */
export class PostAufgabeBildHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeBildHinzufuegenActions =
  | PostAufgabeBildHinzufuegenAction
  | PostAufgabeBildHinzufuegenErfolgreichAction
  | PostAufgabeBildHinzufuegenFehlerAction;
