// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefobjektRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines how the removal of a Pruefobjekt appears in the store: a start, an execution and three
 * possible endings. The request is present up to success or failure but absent when nothing was
 * executed. A reducer typed with the closing union sees the start and the success or failure that
 * follows, and can use the request to find the affected entry.
 */
export const POST_PRUEFOBJEKT_ENTFERNEN = '[QschecksModul] PostPruefobjektEntfernen laden';
export const POST_PRUEFOBJEKT_ENTFERNEN_AUSFUEHREN = '[QschecksModul] PostPruefobjektEntfernen ausführen';
export const POST_PRUEFOBJEKT_ENTFERNEN_ERFOLGREICH = '[QschecksModul] PostPruefobjektEntfernen laden erfolgreich';
export const POST_PRUEFOBJEKT_ENTFERNEN_FEHLER = '[QschecksModul] PostPruefobjektEntfernen Ladefehler';
export const POST_PRUEFOBJEKT_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefobjektEntfernen nicht ausgeführt (evtl. Offline)';

export class PostPruefobjektEntfernenAction {
  readonly type = POST_PRUEFOBJEKT_ENTFERNEN;

  constructor(
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFOBJEKT_ENTFERNEN_AUSFUEHREN;

  /**
   * The default applies to undefined only; a caller passing 0, false or an empty string gets that
   * value kept.
   */
  constructor(
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektEntfernenErfolgreichAction {
  readonly type = POST_PRUEFOBJEKT_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports a removal that ended in an error, so a reducer that dropped the entry on start would
 * have to restore it here.
 */
export class PostPruefobjektEntfernenFehlerAction {
  readonly type = POST_PRUEFOBJEKT_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFOBJEKT_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefobjektEntfernenActions =
  PostPruefobjektEntfernenAction | PostPruefobjektEntfernenErfolgreichAction | PostPruefobjektEntfernenFehlerAction;
