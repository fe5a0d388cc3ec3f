// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufBildRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for removing an image from a Prueflauf itself rather than from one of its
 * Aufgaben. The same PrueflaufBildRequest type serves adding and removing, so the type string
 * decides what a listener does with it. Both result actions return the request, so the reducer
 * knows which image to drop on success.
 */
export const POST_PRUEFLAUF_BILD_ENTFERNEN = '[QschecksModul] PostPrueflaufBildEntfernen laden';
export const POST_PRUEFLAUF_BILD_ENTFERNEN_AUSFUEHREN = '[QschecksModul] PostPrueflaufBildEntfernen ausführen';
export const POST_PRUEFLAUF_BILD_ENTFERNEN_ERFOLGREICH = '[QschecksModul] PostPrueflaufBildEntfernen laden erfolgreich';
export const POST_PRUEFLAUF_BILD_ENTFERNEN_FEHLER = '[QschecksModul] PostPrueflaufBildEntfernen Ladefehler';
export const POST_PRUEFLAUF_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPrueflaufBildEntfernen nicht ausgeführt (evtl. Offline)';

export class PostPrueflaufBildEntfernenAction {
  readonly type = POST_PRUEFLAUF_BILD_ENTFERNEN;

  constructor(
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the start action by its type only, and not covered by the reducer union.
 */
export class PostPrueflaufBildEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFLAUF_BILD_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBildEntfernenErfolgreichAction {
  readonly type = POST_PRUEFLAUF_BILD_ENTFERNEN_ERFOLGREICH;

  /**
   * On success the payload is untyped, so the request is the dependable source for the image that
   * was removed.
   */
  constructor(
    readonly payload: unknown,
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufBildEntfernenFehlerAction {
  readonly type = POST_PRUEFLAUF_BILD_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufBildRequest: PrueflaufBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that marks the removal as pending on the start action does not get this action through
 * the union, so such a mark needs another way to be cleared.
 */
export class PostPrueflaufBildEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFLAUF_BILD_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPrueflaufBildEntfernenActions =
  | PostPrueflaufBildEntfernenAction
  | PostPrueflaufBildEntfernenErfolgreichAction
  | PostPrueflaufBildEntfernenFehlerAction;
