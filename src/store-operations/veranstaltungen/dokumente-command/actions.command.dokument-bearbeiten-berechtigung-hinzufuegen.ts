// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of adding an edit permission with the single request. The text before the
 * ending is the same in all five, which makes the stages of one operation easy to follow in an
 * action log.
 */
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegen laden';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegen ausführen';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegen laden erfolgreich';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_FEHLER =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegen Ladefehler';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the adding for one DokumentBerechtigungRequest. With no second argument optPayload is
 * null, so a reader can test for null rather than for undefined as well.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Its type ends in "ausführen" where the starting action ends in "laden". An ofType filter for one
 * does not let the other through.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenAusfuehrenAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is whatever the operation returned, without a type. State that depends on the permission
 * itself is better served by the typed request in the second field.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenErfolgreichAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares its field names with the success action, so code that reads payload without looking at
 * type first may take an error for an answer.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenFehlerAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither success nor failure: it has no payload, and the union below does not list it. A loading
 * flag reset in reducers for those two outcomes would not be reset by this one.
 */
export class PostDokumentBearbeitenBerechtigungHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBearbeitenBerechtigungHinzufuegenActions =
  | PostDokumentBearbeitenBerechtigungHinzufuegenAction
  | PostDokumentBearbeitenBerechtigungHinzufuegenErfolgreichAction
  | PostDokumentBearbeitenBerechtigungHinzufuegenFehlerAction;
