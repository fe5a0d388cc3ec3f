// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunktionsbereichRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages by which the removal of a Funktionsbereich travels through the store. The
 * effect listens for the first type, posts the request and answers with the success or failure
 * action, each repeating the request and optPayload. Two further actions, for executing and for
 * not executed, stay outside the reducer union at the end.
 */
export const POST_FUNKTIONSBEREICH_ENTFERNEN = '[VeranstaltungenModul] PostFunktionsbereichEntfernen laden';
export const POST_FUNKTIONSBEREICH_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunktionsbereichEntfernen ausführen';
export const POST_FUNKTIONSBEREICH_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunktionsbereichEntfernen laden erfolgreich';
export const POST_FUNKTIONSBEREICH_ENTFERNEN_FEHLER = '[VeranstaltungenModul] PostFunktionsbereichEntfernen Ladefehler';
/**
 * NgRx matches actions by these strings, so each must stay unique across the whole store.
 */
export const POST_FUNKTIONSBEREICH_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunktionsbereichEntfernen nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichEntfernenAction {
  readonly type = POST_FUNKTIONSBEREICH_ENTFERNEN;

  constructor(
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the start action and differs in its type alone, so dispatching it does
 * not match the type the removal effect is registered with.
 */
export class PostFunktionsbereichEntfernenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichEntfernenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_ENTFERNEN_ERFOLGREICH;

  /**
   * The response is typed unknown, so a reader must narrow it before use.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichEntfernenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_ENTFERNEN_FEHLER;

  /**
   * Here payload is the error, under the same field name as the response on success; check type
   * before reading it.
   */
  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichRequest: FunktionsbereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichEntfernenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_ENTFERNEN_NICHT_AUSGEFUEHRT;

  /**
   * Carries no request, so whoever needs to know which removal was skipped has to put that into
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichEntfernenActions =
  | PostFunktionsbereichEntfernenAction
  | PostFunktionsbereichEntfernenErfolgreichAction
  | PostFunktionsbereichEntfernenFehlerAction;
