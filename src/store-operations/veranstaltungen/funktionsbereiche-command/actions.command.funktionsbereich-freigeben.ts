// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunktionsbereichFreigebenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for releasing a Funktionsbereich. A start action brings the request, the
 * effect posts it, and the success or failure action returns it together with optPayload, so a
 * reducer can match the result to its cause. The executing and not-executed actions are separate
 * types that the reducer union does not include.
 */
export const POST_FUNKTIONSBEREICH_FREIGEBEN = '[VeranstaltungenModul] PostFunktionsbereichFreigeben laden';
export const POST_FUNKTIONSBEREICH_FREIGEBEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunktionsbereichFreigeben ausführen';
export const POST_FUNKTIONSBEREICH_FREIGEBEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunktionsbereichFreigeben laden erfolgreich';
export const POST_FUNKTIONSBEREICH_FREIGEBEN_FEHLER = '[VeranstaltungenModul] PostFunktionsbereichFreigeben Ladefehler';
export const POST_FUNKTIONSBEREICH_FREIGEBEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunktionsbereichFreigeben nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichFreigebenAction {
  /**
   * Without a type annotation, readonly keeps the literal string type; this is what lets a switch
   * on type narrow the union to one class. Widening it to string would lose that.
   */
  readonly type = POST_FUNKTIONSBEREICH_FREIGEBEN;

  constructor(
    readonly funktionsbereichFreigebenRequest: FunktionsbereichFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the same arguments as the start action, yet the effect for this operation is keyed to the
 * start type and does not react to this one.
 */
export class PostFunktionsbereichFreigebenAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGEBEN_AUSFUEHREN;

  constructor(
    readonly funktionsbereichFreigebenRequest: FunktionsbereichFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichFreigebenErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGEBEN_ERFOLGREICH;

  /**
   * The argument order, payload then request then optPayload, is what the effect relies on when it
   * builds this action.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichFreigebenRequest: FunktionsbereichFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichFreigebenFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGEBEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichFreigebenRequest: FunktionsbereichFreigebenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichFreigebenNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_FREIGEBEN_NICHT_AUSGEFUEHRT;

  /**
   * Unlike the other actions here it has no request field, and optPayload falls back to null when
   * omitted.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichFreigebenActions =
  | PostFunktionsbereichFreigebenAction
  | PostFunktionsbereichFreigebenErfolgreichAction
  | PostFunktionsbereichFreigebenFehlerAction;
