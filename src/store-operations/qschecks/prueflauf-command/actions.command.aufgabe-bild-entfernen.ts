// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabeBildRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for removing an image from an Aufgabe. The request type is the same one that
 * adding an image uses, so the action type alone separates removal from addition. Success and
 * failure both repeat the request, which lets a reducer find the image concerned without keeping
 * its own record of pending calls.
 */
export const POST_AUFGABE_BILD_ENTFERNEN = '[QschecksModul] PostAufgabeBildEntfernen laden';
export const POST_AUFGABE_BILD_ENTFERNEN_AUSFUEHREN = '[QschecksModul] PostAufgabeBildEntfernen ausführen';
export const POST_AUFGABE_BILD_ENTFERNEN_ERFOLGREICH = '[QschecksModul] PostAufgabeBildEntfernen laden erfolgreich';
export const POST_AUFGABE_BILD_ENTFERNEN_FEHLER = '[QschecksModul] PostAufgabeBildEntfernen Ladefehler';
export const POST_AUFGABE_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostAufgabeBildEntfernen nicht ausgeführt (evtl. Offline)';

export class PostAufgabeBildEntfernenAction {
  /**
   * Because the constant has a literal type, this field narrows the union at the end of the file
   * to one class in a switch.
   */
  readonly type = POST_AUFGABE_BILD_ENTFERNEN;

  constructor(
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildEntfernenAusfuehrenAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildEntfernenErfolgreichAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_ERFOLGREICH;

  /**
   * The payload comes before the request, while the start action begins with the request.
   */
  constructor(
    readonly payload: unknown,
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabeBildEntfernenFehlerAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufAufgabeBildRequest: PrueflaufAufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of PostAufgabeBildEntfernenActions, so a reducer limited to that union does not react
 * when the removal was not carried out.
 */
export class PostAufgabeBildEntfernenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeBildEntfernenActions =
  PostAufgabeBildEntfernenAction | PostAufgabeBildEntfernenErfolgreichAction | PostAufgabeBildEntfernenFehlerAction;
