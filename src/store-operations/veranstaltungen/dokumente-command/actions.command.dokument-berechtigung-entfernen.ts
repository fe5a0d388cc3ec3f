// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentBerechtigungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of removing a document permission with the single request. Effects and reducers
 * should import these constants, since a typing error in a literal string would simply match
 * nothing.
 */
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN = '[VeranstaltungenModul] PostDokumentBerechtigungEntfernen laden';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernen ausführen';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernen laden erfolgreich';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernen Ladefehler';
export const POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentBerechtigungEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the removal. The adding operation takes the same request type, so the direction of the
 * change lies in the action type and not in the body.
 */
export class PostDokumentBerechtigungEntfernenAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same data as the starting action under a second type; a handler that should react to both must
 * name both.
 */
export class PostDokumentBerechtigungEntfernenAusfuehrenAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Brings answer, request and optPayload together, so a handler can finish the operation from this
 * one action.
 */
export class PostDokumentBerechtigungEntfernenErfolgreichAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * On failure the request names the permission that may still be in place, which a reducer needs if
 * it had already removed it from state.
 */
export class PostDokumentBerechtigungEntfernenFehlerAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentBerechtigungRequest: DokumentBerechtigungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Left out of the union below, so handling it in a reducer typed that way means extending the type
 * first.
 */
export class PostDokumentBerechtigungEntfernenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_BERECHTIGUNG_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentBerechtigungEntfernenActions =
  | PostDokumentBerechtigungEntfernenAction
  | PostDokumentBerechtigungEntfernenErfolgreichAction
  | PostDokumentBerechtigungEntfernenFehlerAction;
