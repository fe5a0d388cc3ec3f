// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefobjektRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Expresses copying a Pruefobjekt as store actions that differ in their type string and in what
 * they add to the request. Start and execute add nothing, success adds a result of unknown type,
 * and failure adds a RequestError. The union offers start, success and failure to reducers and
 * leaves out the execute and not-executed actions.
 */
export const POST_PRUEFOBJEKT_KOPIEREN = '[QschecksModul] PostPruefobjektKopieren laden';
export const POST_PRUEFOBJEKT_KOPIEREN_AUSFUEHREN = '[QschecksModul] PostPruefobjektKopieren ausführen';
export const POST_PRUEFOBJEKT_KOPIEREN_ERFOLGREICH = '[QschecksModul] PostPruefobjektKopieren laden erfolgreich';
export const POST_PRUEFOBJEKT_KOPIEREN_FEHLER = '[QschecksModul] PostPruefobjektKopieren Ladefehler';
export const POST_PRUEFOBJEKT_KOPIEREN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefobjektKopieren nicht ausgeführt (evtl. Offline)';

/**
 * Holds the same data as a removal of a Pruefobjekt would, so code that ignores type could mistake
 * one for the other.
 */
export class PostPruefobjektKopierenAction {
  readonly type = POST_PRUEFOBJEKT_KOPIEREN;

  constructor(
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektKopierenAusfuehrenAction {
  readonly type = POST_PRUEFOBJEKT_KOPIEREN_AUSFUEHREN;

  constructor(
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektKopierenErfolgreichAction {
  readonly type = POST_PRUEFOBJEKT_KOPIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektKopierenFehlerAction {
  readonly type = POST_PRUEFOBJEKT_KOPIEREN_FEHLER;

  /**
   * The error goes first and the request second; swapping them is caught by the compiler only as
   * far as the two types differ in shape.
   */
  constructor(
    readonly payload: RequestError,
    readonly pruefobjektRequest: PruefobjektRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefobjektKopierenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFOBJEKT_KOPIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefobjektKopierenActions =
  PostPruefobjektKopierenAction | PostPruefobjektKopierenErfolgreichAction | PostPruefobjektKopierenFehlerAction;
