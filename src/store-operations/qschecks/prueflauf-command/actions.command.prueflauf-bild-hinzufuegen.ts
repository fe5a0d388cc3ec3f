// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufBildRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for adding an image to a Prueflauf. The request passes from the start action
 * into the Erfolgreich or Fehler action, and optPayload travels beside it for data the caller
 * wants back. The union at the end covers start, success and failure, enough for a reducer to
 * follow pending, loaded and failed states.
 */
export const POST_PRUEFLAUF_BILD_HINZUFUEGEN = '[QschecksModul] PostPrueflaufBildHinzufuegen laden';
export const POST_PRUEFLAUF_BILD_HINZUFUEGEN_AUSFUEHREN = '[QschecksModul] PostPrueflaufBildHinzufuegen ausführen';
export const POST_PRUEFLAUF_BILD_HINZUFUEGEN_ERFOLGREICH =
  '[QschecksModul] PostPrueflaufBildHinzufuegen laden erfolgreich';
export const POST_PRUEFLAUF_BILD_HINZUFUEGEN_FEHLER = '[QschecksModul] PostPrueflaufBildHinzufuegen Ladefehler';
export const POST_PRUEFLAUF_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPrueflaufBildHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostPrueflaufBildHinzufuegenAction {
  readonly type = POST_PRUEFLAUF_BILD_HINZUFUEGEN;

  /**
   * optPayload is typed unknown, so whoever reads it back has to know or check what the caller put
   * in.
   */
  constructor(
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBildHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFLAUF_BILD_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBildHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFLAUF_BILD_HINZUFUEGEN_ERFOLGREICH;

  /**
   * Any new data the server returns is only in the payload; the request merely repeats what was
   * sent.
   */
  constructor(
    readonly payload: unknown,
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBildHinzufuegenFehlerAction {
  readonly type = POST_PRUEFLAUF_BILD_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Sits outside the union and has no request, so it says that an addition did not run but not which
 * one.
 */
export class PostPrueflaufBildHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFLAUF_BILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPrueflaufBildHinzufuegenActions =
  | PostPrueflaufBildHinzufuegenAction
  | PostPrueflaufBildHinzufuegenErfolgreichAction
  | PostPrueflaufBildHinzufuegenFehlerAction;
