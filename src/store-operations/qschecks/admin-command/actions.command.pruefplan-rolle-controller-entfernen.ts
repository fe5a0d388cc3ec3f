// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanRolleRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanRolleControllerEntfernen command, which works on a
 * single PruefplanRolleRequest. The start action carries the request, and the success or failure
 * action repeats it together with the response or the error. Executing and not-executed have their
 * own types and are kept out of the union at the end. The strings must stay unique in the store,
 * because NgRx matches actions by type alone.
 */
export const POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN = '[QschecksModul] PostPruefplanRolleControllerEntfernen laden';
export const POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_AUSFUEHREN =
  '[QschecksModul] PostPruefplanRolleControllerEntfernen ausführen';
export const POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_ERFOLGREICH =
  '[QschecksModul] PostPruefplanRolleControllerEntfernen laden erfolgreich';
export const POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_FEHLER =
  '[QschecksModul] PostPruefplanRolleControllerEntfernen Ladefehler';
export const POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanRolleControllerEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Leaving out optPayload, or passing undefined, yields null, so readers can test for null to see
 * that no extra data was given.
 */
export class PostPruefplanRolleControllerEntfernenAction {
  readonly type = POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN;

  constructor(
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanRolleControllerEntfernenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is typed unknown, so the compiler accepts any value as the first argument; the
 * request must come second.
 */
export class PostPruefplanRolleControllerEntfernenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanRolleControllerEntfernenFehlerAction {
  readonly type = POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanRolleRequest: PruefplanRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no request, so a handler that needs to know which role was meant must get it from
 * optPayload.
 */
export class PostPruefplanRolleControllerEntfernenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_ROLLE_CONTROLLER_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanRolleControllerEntfernenActions =
  | PostPruefplanRolleControllerEntfernenAction
  | PostPruefplanRolleControllerEntfernenErfolgreichAction
  | PostPruefplanRolleControllerEntfernenFehlerAction;
