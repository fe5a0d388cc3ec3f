// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of removing edit permissions through the multi request. The names differ from
 * the single variant just by "Multi", so check the constant when importing: mixing them up links a
 * handler to the other operation.
 */
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernenMulti laden';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernenMulti ausführen';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernenMulti laden erfolgreich';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernenMulti Ladefehler';
export const POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBearbeitenBerechtigungEntfernenMulti nicht ausgeführt (evtl. Offline)';

/**
 * Starts the removal. The add operation for edit permissions takes the same request type, so the
 * compiler accepts the same body for both; the chosen action class alone decides whether
 * permissions are removed or added.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenMultiAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally equal to the starting action except for type. Dispatching it does not match a
 * listener on the starting type.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenMultiAusfuehrenAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request travels along because payload is unknown and promises nothing about which
 * permissions were removed; a reducer can take that from dokumentBerechtigungMultiRequest.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenMultiErfolgreichAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * One error stands for the whole multi request. The action has no field of its own for a result
 * per entry.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenMultiFehlerAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * optPayload is the single link back to the caller, and it is null unless set. The union below
 * omits this action, so a switch over that union has no case for it.
 */
export class PostDokumentBearbeitenBerechtigungEntfernenMultiNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BEARBEITEN_BERECHTIGUNG_ENTFERNEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBearbeitenBerechtigungEntfernenMultiActions =
  | PostDokumentBearbeitenBerechtigungEntfernenMultiAction
  | PostDokumentBearbeitenBerechtigungEntfernenMultiErfolgreichAction
  | PostDokumentBearbeitenBerechtigungEntfernenMultiFehlerAction;
