// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { DokumentAktualisierenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * The five type strings share one operation name and differ in their ending. Reducers and effects
 * compare the full string, so a changed ending must be changed through the constant, not in a
 * copied literal.
 */
export const POST_DOKUMENT_AKTUALISIEREN = '[VeranstaltungenModul] PostDokumentAktualisieren laden';
export const POST_DOKUMENT_AKTUALISIEREN_AUSFUEHREN = '[VeranstaltungenModul] PostDokumentAktualisieren ausführen';
export const POST_DOKUMENT_AKTUALISIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostDokumentAktualisieren laden erfolgreich';
export const POST_DOKUMENT_AKTUALISIEREN_FEHLER = '[VeranstaltungenModul] PostDokumentAktualisieren Ladefehler';
export const POST_DOKUMENT_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostDokumentAktualisieren nicht ausgeführt (evtl. Offline)';

/**
 * Asks for a document update. The request object is kept by reference, so it should not be changed
 * after dispatch. An omitted optPayload, or one passed as undefined, becomes null.
 */
export class PostDokumentAktualisierenAction {
  readonly type = POST_DOKUMENT_AKTUALISIEREN;

  constructor(
    readonly dokumentAktualisierenRequest: DokumentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the action above; the type literal is the one difference the
 * compiler and the reducers can go by.
 */
export class PostDokumentAktualisierenAusfuehrenAction {
  readonly type = POST_DOKUMENT_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly dokumentAktualisierenRequest: DokumentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the server's answer next to the request that caused it. The answer is typed unknown, so
 * its shape has to be checked or cast by the reader.
 */
export class PostDokumentAktualisierenErfolgreichAction {
  readonly type = POST_DOKUMENT_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly dokumentAktualisierenRequest: DokumentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request beside the error, which gives a handler what it needs to dispatch the update
 * again.
 */
export class PostDokumentAktualisierenFehlerAction {
  readonly type = POST_DOKUMENT_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly dokumentAktualisierenRequest: DokumentAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries neither request nor error, and is left out of the union below; a reducer that must react
 * to it needs a wider action type.
 */
export class PostDokumentAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_DOKUMENT_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostDokumentAktualisierenActions =
  PostDokumentAktualisierenAction | PostDokumentAktualisierenErfolgreichAction | PostDokumentAktualisierenFehlerAction;
