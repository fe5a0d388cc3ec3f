// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefobjektModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Moves the adding of a Pruefobjekt through the store in typed stages that share one model
 * request. Updating a Pruefobjekt uses the same request type, which makes the type strings the
 * sole difference between the start actions of both operations. Success and failure enter the
 * reducer union along with the start; execution and the not-executed ending do not.
 */
export const POST_PRUEFOBJEKT_HINZUFUEGEN = '[QschecksModul] PostPruefobjektHinzufuegen laden';
export const POST_PRUEFOBJEKT_HINZUFUEGEN_AUSFUEHREN = '[QschecksModul] PostPruefobjektHinzufuegen ausführen';
export const POST_PRUEFOBJEKT_HINZUFUEGEN_ERFOLGREICH = '[QschecksModul] PostPruefobjektHinzufuegen laden erfolgreich';
export const POST_PRUEFOBJEKT_HINZUFUEGEN_FEHLER = '[QschecksModul] PostPruefobjektHinzufuegen Ladefehler';
export const POST_PRUEFOBJEKT_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefobjektHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostPruefobjektHinzufuegenAction {
  readonly type = POST_PRUEFOBJEKT_HINZUFUEGEN;

  constructor(
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFOBJEKT_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Payload is unknown, so data that exists only in the result, beyond what the request holds, needs
 * a type check before it enters the state.
 */
export class PostPruefobjektHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFOBJEKT_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektHinzufuegenFehlerAction {
  readonly type = POST_PRUEFOBJEKT_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefobjektModelRequest: PruefobjektModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFOBJEKT_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  /**
   * A caller wanting to retry later has to put the model into optPayload, because this action has
   * no field for it.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefobjektHinzufuegenActions =
  | PostPruefobjektHinzufuegenAction
  | PostPruefobjektHinzufuegenErfolgreichAction
  | PostPruefobjektHinzufuegenFehlerAction;
