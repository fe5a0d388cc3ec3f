// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of adding edit permissions through the multi request. Each constant has a
 * literal type because it is a const string, and that is what lets TypeScript tell the action
 * classes apart.
 */
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegenMulti laden';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegenMulti ausführen';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegenMulti laden erfolgreich';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegenMulti Ladefehler';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegenMulti nicht ausgeführt (evtl. Offline)';

/**
 * Starts the adding. It accepts the same DokumentBerechtigungMultiRequest as its removing
 * counterpart, so a body built for one fits the other, and picking the wrong class compiles
 * without complaint.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenMultiAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union at the end, unlike the starting action with the same fields. A reducer
 * typed with that union cannot branch on it.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenMultiAusfuehrenAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Gives a reducer both the answer and the request. The request shows which permissions were asked
 * for, while the untyped answer must be narrowed before it is read.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenMultiErfolgreichAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Returns the full multi request with the error, so state that was changed ahead of the answer can
 * be rolled back from the action itself.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenMultiFehlerAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The constructor takes optPayload as its first argument, where the other actions take a request
 * or payload first. As its type is unknown, a request passed by mistake would land there
 * unnoticed.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenMultiNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBearbeitenBerechtigungHinzufuegenMultiActions =
  | PostDokumentBearbeitenBerechtigungHinzufuegenMultiAction
  | PostDokumentBearbeitenBerechtigungHinzufuegenMultiErfolgreichAction
  | PostDokumentBearbeitenBerechtigungHinzufuegenMultiFehlerAction;
