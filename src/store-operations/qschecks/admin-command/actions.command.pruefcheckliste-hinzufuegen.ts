// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefchecklisteModelRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Represents adding a Pruefcheckliste as store actions, with a type string for each stage. The
 * model request is the same type that updating uses, so handlers must go by the type string and
 * not by the shape of the data. Outcome actions repeat the request and optPayload, which gives a
 * reducer the submitted model together with the result or the error.
 */
export const POST_PRUEFCHECKLISTE_HINZUFUEGEN = '[QschecksModul] PostPruefchecklisteHinzufuegen laden';
export const POST_PRUEFCHECKLISTE_HINZUFUEGEN_AUSFUEHREN = '[QschecksModul] PostPruefchecklisteHinzufuegen ausführen';
export const POST_PRUEFCHECKLISTE_HINZUFUEGEN_ERFOLGREICH =
  '[QschecksModul] PostPruefchecklisteHinzufuegen laden erfolgreich';
export const POST_PRUEFCHECKLISTE_HINZUFUEGEN_FEHLER = '[QschecksModul] PostPruefchecklisteHinzufuegen Ladefehler';
export const POST_PRUEFCHECKLISTE_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefchecklisteHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostPruefchecklisteHinzufuegenAction {
  readonly type = POST_PRUEFCHECKLISTE_HINZUFUEGEN;

  /**
   * An action does not pass optPayload on by itself; whoever creates the following action has to
   * hand it over, or it falls back to null there.
   */
  constructor(
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFCHECKLISTE_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefchecklisteHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFCHECKLISTE_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares its field names with the success action, so a handler must check type before treating
 * payload as an error.
 */
export class PostPruefchecklisteHinzufuegenFehlerAction {
  readonly type = POST_PRUEFCHECKLISTE_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefchecklisteModelRequest: PruefchecklisteModelRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so a reducer typed with that union does not cover this ending.
 */
export class PostPruefchecklisteHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFCHECKLISTE_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefchecklisteHinzufuegenActions =
  | PostPruefchecklisteHinzufuegenAction
  | PostPruefchecklisteHinzufuegenErfolgreichAction
  | PostPruefchecklisteHinzufuegenFehlerAction;
