// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabeBildRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for adding an image to an Aufgabe. They mirror the removal actions field for
 * field and share their request type, so dispatching the wrong class still compiles and would ask
 * for the opposite change. The result actions hold the original request, so the reducer can assign
 * the outcome to its Aufgabe.
 */
export const POST_AUFGABE_BILD_HINZUFUEGEN = '[QschecksModul] PostAufgabeBildHinzufuegen laden';
export const POST_AUFGABE_BILD_HINZUFUEGEN_AUSFUEHREN = '[QschecksModul] PostAufgabeBildHinzufuegen ausführen';
export const POST_AUFGABE_BILD_HINZUFUEGEN_ERFOLGREICH = '[QschecksModul] PostAufgabeBildHinzufuegen laden erfolgreich';
export const POST_AUFGABE_BILD_HINZUFUEGEN_FEHLER = '[QschecksModul] PostAufgabeBildHinzufuegen Ladefehler';
export const POST_AUFGABE_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostAufgabeBildHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostAufgabeBildHinzufuegenAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN;

  constructor(
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action but stays out of the union below, so reducers typed with
 * that union see only start, success and failure.
 */
export class PostAufgabeBildHinzufuegenAusfuehrenAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildHinzufuegenErfolgreichAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the request that failed, so an optimistic change can be undone or the same request
 * dispatched again.
 */
export class PostAufgabeBildHinzufuegenFehlerAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  /**
   * An omitted optPayload becomes null, and then nothing in this action identifies the image.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeBildHinzufuegenActions =
  | PostAufgabeBildHinzufuegenAction
  | PostAufgabeBildHinzufuegenErfolgreichAction
  | PostAufgabeBildHinzufuegenFehlerAction;
