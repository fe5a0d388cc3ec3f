// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentHinzufuegenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of adding a document. The bracketed prefix is shared with the other operations
 * of the module, so the operation name after it is what keeps the strings apart.
 */
export const POST_DOKUMENT_HINZUFUEGEN = '[VeranstaltungenModul] PostDokumentHinzufuegen laden';
export const POST_DOKUMENT_HINZUFUEGEN_AUSFUEHREN = '[VeranstaltungenModul] PostDokumentHinzufuegen ausführen';
export const POST_DOKUMENT_HINZUFUEGEN_ERFOLGREICH = '[VeranstaltungenModul] PostDokumentHinzufuegen laden erfolgreich';
export const POST_DOKUMENT_HINZUFUEGEN_FEHLER = '[VeranstaltungenModul] PostDokumentHinzufuegen Ladefehler';
export const POST_DOKUMENT_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the adding. The request is held by reference and shared with later actions that are given
 * the same object, so treat it as fixed once dispatched.
 */
export class PostDokumentHinzufuegenAction {
  readonly type = POST_DOKUMENT_HINZUFUEGEN;

  constructor(
    readonly dokumentHinzufuegenRequest: DokumentHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Mirrors the starting action with another type. A listener on POST_DOKUMENT_HINZUFUEGEN does not
 * react to it.
 */
export class PostDokumentHinzufuegenAusfuehrenAction {
  readonly type = POST_DOKUMENT_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly dokumentHinzufuegenRequest: DokumentHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Anything the server assigns to the new document can only be found in payload, as the request was
 * built beforehand; narrow it from unknown before reading.
 */
export class PostDokumentHinzufuegenErfolgreichAction {
  readonly type = POST_DOKUMENT_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentHinzufuegenRequest: DokumentHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Returns what the user tried to add along with the error, so the input need not be lost when the
 * call fails.
 */
export class PostDokumentHinzufuegenFehlerAction {
  readonly type = POST_DOKUMENT_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentHinzufuegenRequest: DokumentHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Stands outside the union below and carries just optPayload, so a handler that wants to offer the
 * document again needs it from there.
 */
export class PostDokumentHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentHinzufuegenActions =
  PostDokumentHinzufuegenAction | PostDokumentHinzufuegenErfolgreichAction | PostDokumentHinzufuegenFehlerAction;
