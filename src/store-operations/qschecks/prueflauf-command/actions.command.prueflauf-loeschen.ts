// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for deleting a Prueflauf. The start action names it through a
 * PrueflaufRequest, and both result actions repeat that request, so the reducer can remove the
 * right entry once deletion is confirmed. The Ausfuehren and NichtAusgefuehrt actions are not in
 * the union at the end.
 */
export const POST_PRUEFLAUF_LOESCHEN = '[QschecksModul] PostPrueflaufLoeschen laden';
export const POST_PRUEFLAUF_LOESCHEN_AUSFUEHREN = '[QschecksModul] PostPrueflaufLoeschen ausführen';
export const POST_PRUEFLAUF_LOESCHEN_ERFOLGREICH = '[QschecksModul] PostPrueflaufLoeschen laden erfolgreich';
export const POST_PRUEFLAUF_LOESCHEN_FEHLER = '[QschecksModul] PostPrueflaufLoeschen Ladefehler';
export const POST_PRUEFLAUF_LOESCHEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPrueflaufLoeschen nicht ausgeführt (evtl. Offline)';

/**
 * Only asks for the deletion; an entry removed from state at this point would have to be restored
 * if the Fehler action follows.
 */
export class PostPrueflaufLoeschenAction {
  readonly type = POST_PRUEFLAUF_LOESCHEN;

  constructor(
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufLoeschenAusfuehrenAction {
  readonly type = POST_PRUEFLAUF_LOESCHEN_AUSFUEHREN;

  constructor(
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufLoeschenErfolgreichAction {
  readonly type = POST_PRUEFLAUF_LOESCHEN_ERFOLGREICH;

  /**
   * The payload is unknown, so take the identity of the deleted Prueflauf from the request.
   */
  constructor(
    readonly payload: unknown,
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufLoeschenFehlerAction {
  readonly type = POST_PRUEFLAUF_LOESCHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPrueflaufLoeschenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFLAUF_LOESCHEN_NICHT_AUSGEFUEHRT;

  /**
   * Without the request, a handler cannot tell which Prueflauf still exists unless optPayload says
   * so.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPrueflaufLoeschenActions =
  PostPrueflaufLoeschenAction | PostPrueflaufLoeschenErfolgreichAction | PostPrueflaufLoeschenFehlerAction;
