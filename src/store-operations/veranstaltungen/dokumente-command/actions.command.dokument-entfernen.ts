// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentEntfernenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Names the stages of removing a document itself, as opposed to removing a permission on it. The
 * request type is its own, so bodies for the permission operations are not meant for it.
 */
export const POST_DOKUMENT_ENTFERNEN = '[VeranstaltungenModul] PostDokumentEntfernen laden';
export const POST_DOKUMENT_ENTFERNEN_AUSFUEHREN = '[VeranstaltungenModul] PostDokumentEntfernen ausführen';
export const POST_DOKUMENT_ENTFERNEN_ERFOLGREICH = '[VeranstaltungenModul] PostDokumentEntfernen laden erfolgreich';
export const POST_DOKUMENT_ENTFERNEN_FEHLER = '[VeranstaltungenModul] PostDokumentEntfernen Ladefehler';
export const POST_DOKUMENT_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Starts the removal. The document to remove is described by the request alone, as the action has
 * no separate id field.
 */
export class PostDokumentEntfernenAction {
  readonly type = POST_DOKUMENT_ENTFERNEN;

  constructor(
    readonly dokumentEntfernenRequest: DokumentEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the fields of the starting action but is missing from the union below, so reducers typed
 * with it hear the start and the two outcomes.
 */
export class PostDokumentEntfernenAusfuehrenAction {
  readonly type = POST_DOKUMENT_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly dokumentEntfernenRequest: DokumentEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is the typed source for which document to take out of state; payload is unknown and
 * would need a check first.
 */
export class PostDokumentEntfernenErfolgreichAction {
  readonly type = POST_DOKUMENT_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentEntfernenRequest: DokumentEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request with the error, so a document already taken out of a list can be matched up
 * again.
 */
export class PostDokumentEntfernenFehlerAction {
  readonly type = POST_DOKUMENT_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentEntfernenRequest: DokumentEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Without a request it cannot say which document was meant, unless the caller passed that in
 * optPayload.
 */
export class PostDokumentEntfernenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentEntfernenActions =
  PostDokumentEntfernenAction | PostDokumentEntfernenErfolgreichAction | PostDokumentEntfernenFehlerAction;
