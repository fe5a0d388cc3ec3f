// Generated from api/api.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for clearing the mandant cache through the API. It is a command without a
 * request body, so the start action holds only optPayload. The outcome actions add the response or
 * a RequestError, and the union below limits reducers to these and the start action.
 */
export const POST_MANDANT_CLEAR_CACHE = '[ApiModul] PostMandantClearCache laden';
export const POST_MANDANT_CLEAR_CACHE_AUSFUEHREN = '[ApiModul] PostMandantClearCache ausführen';
export const POST_MANDANT_CLEAR_CACHE_ERFOLGREICH = '[ApiModul] PostMandantClearCache laden erfolgreich';
export const POST_MANDANT_CLEAR_CACHE_FEHLER = '[ApiModul] PostMandantClearCache Ladefehler';
export const POST_MANDANT_CLEAR_CACHE_NICHT_AUSGEFUEHRT =
  '[ApiModul] PostMandantClearCache nicht ausgeführt (evtl. Offline)';

/**
 * Has the same shape as the parameterless query actions, but stands for a POST, so dispatching it
 * is meant to change something on the server.
 */
export class PostMandantClearCacheAction {
  readonly type = POST_MANDANT_CLEAR_CACHE;

  constructor(readonly optPayload: unknown = null) {}
}

export class PostMandantClearCacheAusfuehrenAction {
  readonly type = POST_MANDANT_CLEAR_CACHE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class PostMandantClearCacheErfolgreichAction {
  readonly type = POST_MANDANT_CLEAR_CACHE_ERFOLGREICH;

  /**
   * Whatever the server returns is kept as unknown; the type of the action alone already tells
   * that the command succeeded.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMandantClearCacheFehlerAction {
  readonly type = POST_MANDANT_CLEAR_CACHE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostMandantClearCacheNichtAusgefuehrtAction {
  readonly type = POST_MANDANT_CLEAR_CACHE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostMandantClearCacheActions =
  PostMandantClearCacheAction | PostMandantClearCacheErfolgreichAction | PostMandantClearCacheFehlerAction;
