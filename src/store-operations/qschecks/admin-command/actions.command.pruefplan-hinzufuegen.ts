// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanHinzufuegen command, which sends a
 * PruefplanModelRequest. A call begins with the start action and ends in a success or failure
 * action that repeats the request and optPayload next to the result. The executing and
 * not-executed actions stay outside the union at the end, so a reducer typed with it handles just
 * start, success and failure.
 */
export const POST_PRUEFPLAN_HINZUFUEGEN = '[QschecksModul] PostPruefplanHinzufuegen laden';
export const POST_PRUEFPLAN_HINZUFUEGEN_AUSFUEHREN = '[QschecksModul] PostPruefplanHinzufuegen ausführen';
export const POST_PRUEFPLAN_HINZUFUEGEN_ERFOLGREICH = '[QschecksModul] PostPruefplanHinzufuegen laden erfolgreich';
export const POST_PRUEFPLAN_HINZUFUEGEN_FEHLER = '[QschecksModul] PostPruefplanHinzufuegen Ladefehler';
export const POST_PRUEFPLAN_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostPruefplanHinzufuegenAction {
  readonly type = POST_PRUEFPLAN_HINZUFUEGEN;

  constructor(
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so a reader must narrow it before using any field of the response.
 */
export class PostPruefplanHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Uses the same property name, payload, as the success action but holds a RequestError; check type
 * before reading it.
 */
export class PostPruefplanHinzufuegenFehlerAction {
  readonly type = POST_PRUEFPLAN_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanModelRequest: PruefplanModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without a request here, optPayload is the one link back to the caller.
 */
export class PostPruefplanHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanHinzufuegenActions =
  PostPruefplanHinzufuegenAction | PostPruefplanHinzufuegenErfolgreichAction | PostPruefplanHinzufuegenFehlerAction;
