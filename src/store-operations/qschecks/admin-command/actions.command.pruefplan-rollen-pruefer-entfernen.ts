// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanRolleRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanRollenPrueferEntfernen command. Despite the plural in
 * the name, the request is a PruefplanRolleRequest and not the multi variant used for adding. The
 * start action carries that request, and the success or failure action passes it on with the
 * result, so reducers need no lookup to see what was removed. Executing and not-executed are
 * separate types outside the union at the end.
 */
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN = '[QschecksModul] PostPruefplanRollenPrueferEntfernen laden';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_AUSFUEHREN =
  '[QschecksModul] PostPruefplanRollenPrueferEntfernen ausführen';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_ERFOLGREICH =
  '[QschecksModul] PostPruefplanRollenPrueferEntfernen laden erfolgreich';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_FEHLER =
  '[QschecksModul] PostPruefplanRollenPrueferEntfernen Ladefehler';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanRollenPrueferEntfernen nicht ausgeführt (evtl. Offline)';

export class PostPruefplanRollenPrueferEntfernenAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN;

  constructor(
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the start action in type alone, so dispatching the wrong one of the two compiles
 * wherever any action is accepted.
 */
export class PostPruefplanRollenPrueferEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Narrow payload before use, as its type is unknown; the request field is the typed source for
 * what was asked.
 */
export class PostPruefplanRollenPrueferEntfernenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanRollenPrueferEntfernenFehlerAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Only optPayload can name the affected call, since no request is stored.
 */
export class PostPruefplanRollenPrueferEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanRollenPrueferEntfernenActions =
  | PostPruefplanRollenPrueferEntfernenAction
  | PostPruefplanRollenPrueferEntfernenErfolgreichAction
  | PostPruefplanRollenPrueferEntfernenFehlerAction;
