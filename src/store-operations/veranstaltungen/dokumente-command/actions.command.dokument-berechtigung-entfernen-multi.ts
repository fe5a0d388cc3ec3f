// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of removing document permissions through the multi request. These strings lack
 * "Bearbeiten", which keeps them distinct from the operation on edit permissions that uses the
 * same request type.
 */
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernenMulti laden';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernenMulti ausführen';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernenMulti laden erfolgreich';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernenMulti Ladefehler';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernenMulti nicht ausgeführt (evtl. Offline)';

/**
 * Starts the removal. readonly blocks reassigning the fields but does not freeze the request
 * object, so a caller who changes it later also changes what handlers see.
 */
export class PostDokumentBerechtigungEntfernenMultiAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Built from the same two values as the starting action; it is a separate class so that its type
 * can be matched on its own.
 */
export class PostDokumentBerechtigungEntfernenMultiAusfuehrenAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is repeated here so that a reducer can drop the removed permissions from state
 * without remembering the starting action.
 */
export class PostDokumentBerechtigungEntfernenMultiErfolgreichAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The RequestError type lets a handler read the error without a cast, in contrast to the unknown
 * payload of the success action.
 */
export class PostDokumentBerechtigungEntfernenMultiFehlerAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungMultiRequest: DokumentBerechtigungMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not say which permissions were concerned. The context has to come from optPayload, and a
 * handler has to cope with null there.
 */
export class PostDokumentBerechtigungEntfernenMultiNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBerechtigungEntfernenMultiActions =
  | PostDokumentBerechtigungEntfernenMultiAction
  | PostDokumentBerechtigungEntfernenMultiErfolgreichAction
  | PostDokumentBerechtigungEntfernenMultiFehlerAction;
