// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefaufgabeModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Describes adding a Pruefaufgabe as a sequence of store actions that share one request object and
 * are told apart by their type strings. Start and execute take the same arguments, while success
 * and failure put a result or an error in front of them. The closing union joins start, success
 * and failure, which leaves execution and the not-executed case outside a reducer typed with it.
 */
export const POST_PRUEFAUFGABE_HINZUFUEGEN = '[QschecksModul] PostPruefaufgabeHinzufuegen laden';
export const POST_PRUEFAUFGABE_HINZUFUEGEN_AUSFUEHREN = '[QschecksModul] PostPruefaufgabeHinzufuegen ausführen';
export const POST_PRUEFAUFGABE_HINZUFUEGEN_ERFOLGREICH =
  '[QschecksModul] PostPruefaufgabeHinzufuegen laden erfolgreich';
export const POST_PRUEFAUFGABE_HINZUFUEGEN_FEHLER = '[QschecksModul] PostPruefaufgabeHinzufuegen Ladefehler';
export const POST_PRUEFAUFGABE_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefaufgabeHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostPruefaufgabeHinzufuegenAction {
  /**
   * Being readonly and set from a constant, type keeps the exact string as its type, so comparing
   * it narrows the union to this class.
   */
  readonly type = POST_PRUEFAUFGABE_HINZUFUEGEN;

  constructor(
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFAUFGABE_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFAUFGABE_HINZUFUEGEN_ERFOLGREICH;

  /**
   * The result comes first and the request second, unlike in the start action. As payload is
   * unknown, a consumer has to narrow it before reading fields.
   */
  constructor(
    readonly payload: unknown,
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeHinzufuegenFehlerAction {
  readonly type = POST_PRUEFAUFGABE_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefaufgabeModelRequest: PruefaufgabeModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefaufgabeHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFAUFGABE_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefaufgabeHinzufuegenActions =
  | PostPruefaufgabeHinzufuegenAction
  | PostPruefaufgabeHinzufuegenErfolgreichAction
  | PostPruefaufgabeHinzufuegenFehlerAction;
