// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of adding document permissions through the multi request. The strings differ
 * from the removing operation in a single word, so compare them closely when wiring up a handler.
 */
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegenMulti laden';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegenMulti ausführen';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegenMulti laden erfolgreich';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegenMulti Ladefehler';
export const POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBerechtigungHinzufuegenMulti nicht ausgeführt (evtl. Offline)';

/**
 * Starts the adding. Several permissions travel in one action and one request object, so the
 * outcome is reported once for all of them.
 */
export class PostDokumentBerechtigungHinzufuegenMultiAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer sees the same fields as in the starting action, so it has to go by type to know which
 * stage it is in.
 */
export class PostDokumentBerechtigungHinzufuegenMultiAusfuehrenAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload comes before the request in the constructor, in line with the failure action. Swapping
 * them is caught at the second place, where the request type is checked, unless the answer is
 * typed any.
 */
export class PostDokumentBerechtigungHinzufuegenMultiErfolgreichAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the multi request unchanged, so a retry can pass the same object to a new starting action.
 */
export class PostDokumentBerechtigungHinzufuegenMultiFehlerAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With optPayload as its single field, two of these from different requests look alike unless the
 * caller put something in it to tell them apart.
 */
export class PostDokumentBerechtigungHinzufuegenMultiNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBerechtigungHinzufuegenMultiActions =
  | PostDokumentBerechtigungHinzufuegenMultiAction
  | PostDokumentBerechtigungHinzufuegenMultiErfolgreichAction
  | PostDokumentBerechtigungHinzufuegenMultiFehlerAction;
