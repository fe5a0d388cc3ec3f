// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabeAntwortRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for submitting the answer to an Aufgabe. The answer request enters with the
 * start action and reappears in the Erfolgreich and Fehler actions, beside the payload or the
 * error. A reducer can thus update the right Aufgabe from the result action alone.
 */
export const POST_AUFGABE_PRUEFEN = '[QschecksModul] PostAufgabePruefen laden';
export const POST_AUFGABE_PRUEFEN_AUSFUEHREN = '[QschecksModul] PostAufgabePruefen ausführen';
/**
 * Extends the text of the start type, so matching must use the whole string and not its beginning.
 */
export const POST_AUFGABE_PRUEFEN_ERFOLGREICH = '[QschecksModul] PostAufgabePruefen laden erfolgreich';
export const POST_AUFGABE_PRUEFEN_FEHLER = '[QschecksModul] PostAufgabePruefen Ladefehler';
export const POST_AUFGABE_PRUEFEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostAufgabePruefen nicht ausgeführt (evtl. Offline)';

export class PostAufgabePruefenAction {
  readonly type = POST_AUFGABE_PRUEFEN;

  constructor(
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabePruefenAusfuehrenAction {
  readonly type = POST_AUFGABE_PRUEFEN_AUSFUEHREN;

  constructor(
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabePruefenErfolgreichAction {
  readonly type = POST_AUFGABE_PRUEFEN_ERFOLGREICH;

  /**
   * The payload is unknown and needs narrowing, whereas the repeated request is fully typed and
   * can be read directly.
   */
  constructor(
    readonly payload: unknown,
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostAufgabePruefenFehlerAction {
  readonly type = POST_AUFGABE_PRUEFEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufAufgabeAntwortRequest: PrueflaufAufgabeAntwortRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither success nor failure: it holds no RequestError and no request, and the union below omits
 * it, so a reducer has to list it separately to respond to it.
 */
export class PostAufgabePruefenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_PRUEFEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabePruefenActions =
  PostAufgabePruefenAction | PostAufgabePruefenErfolgreichAction | PostAufgabePruefenFehlerAction;
