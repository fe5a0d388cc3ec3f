// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of adding a document permission with the single request. Changing a string here
 * affects each handler that uses the constant, while handlers with a copied literal would stop
 * matching.
 */
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegen laden';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegen ausführen';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegen laden erfolgreich';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_FEHLER =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegen Ladefehler';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the adding. optPayload is for the caller's own context; its type is unknown, so whoever
 * reads it later must know or check what was put in.
 */
export class PostDokumentBerechtigungHinzufuegenAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Distinct from the starting action by its type literal alone, which is enough for TypeScript to
 * refuse one where the other is expected.
 */
export class PostDokumentBerechtigungHinzufuegenAusfuehrenAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer can add the permission to state from the typed request and does not have to rely on
 * the shape of the unknown answer.
 */
export class PostDokumentBerechtigungHinzufuegenErfolgreichAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Once type has been compared with the failure constant, TypeScript treats payload as RequestError
 * within the union below.
 */
export class PostDokumentBerechtigungHinzufuegenFehlerAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action, so there is no RequestError to show; code that displays errors
 * from payload finds no such field here.
 */
export class PostDokumentBerechtigungHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBerechtigungHinzufuegenActions =
  | PostDokumentBerechtigungHinzufuegenAction
  | PostDokumentBerechtigungHinzufuegenErfolgreichAction
  | PostDokumentBerechtigungHinzufuegenFehlerAction;
