// Generated from api/qschecks.yaml by "npm run generate".

import type { PruefplanRolleMultiRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the store actions for the PruefplanRollenPrueferHinzufuegen command, which sends a
 * PruefplanRolleMultiRequest. The start action is followed by a success action with the response
 * or a failure action with the error, and both repeat the request and optPayload. Because each
 * type is a readonly literal, a switch over the union at the end narrows payload to the right
 * kind. The executing and not-executed actions are not in that union.
 */
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN = '[QschecksModul] PostPruefplanRollenPrueferHinzufuegen laden';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_AUSFUEHREN =
  '[QschecksModul] PostPruefplanRollenPrueferHinzufuegen ausführen';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_ERFOLGREICH =
  '[QschecksModul] PostPruefplanRollenPrueferHinzufuegen laden erfolgreich';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_FEHLER =
  '[QschecksModul] PostPruefplanRollenPrueferHinzufuegen Ladefehler';
export const POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] PostPruefplanRollenPrueferHinzufuegen nicht ausgeführt (evtl. Offline)';

/**
 * The default turns a missing optPayload into null, and the outcome actions then carry the same
 * null when it is passed along.
 */
export class PostPruefplanRollenPrueferHinzufuegenAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN;

  constructor(
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanRollenPrueferHinzufuegenAusfuehrenAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostPruefplanRollenPrueferHinzufuegenErfolgreichAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request next to the error, so a handler can build the start action again from these
 * fields to retry.
 */
export class PostPruefplanRollenPrueferHinzufuegenFehlerAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly pruefplanRolleMultiRequest: PruefplanRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Unlike the failure action it holds neither an error nor a request, so it cannot be retried from
 * its own fields unless optPayload carries the request.
 */
export class PostPruefplanRollenPrueferHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_PRUEFPLAN_ROLLEN_PRUEFER_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostPruefplanRollenPrueferHinzufuegenActions =
  | PostPruefplanRollenPrueferHinzufuegenAction
  | PostPruefplanRollenPrueferHinzufuegenErfolgreichAction
  | PostPruefplanRollenPrueferHinzufuegenFehlerAction;
