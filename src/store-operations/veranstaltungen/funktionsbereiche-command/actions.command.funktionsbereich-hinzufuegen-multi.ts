// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FunktionsbereichHinzufuegenMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for adding several Funktionsbereiche through one request. The start
 * action's request object is posted by the effect and comes back in the success or failure action,
 * so there is one result for the whole request and not one per entry. The reducer union covers
 * start, success and failure; the executing and not-executed actions are left out of it.
 */
export const POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI =
  '[VeranstaltungenModul] PostFunktionsbereichHinzufuegenMulti laden';
export const POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostFunktionsbereichHinzufuegenMulti ausführen';
export const POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostFunktionsbereichHinzufuegenMulti laden erfolgreich';
export const POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostFunktionsbereichHinzufuegenMulti Ladefehler';
/**
 * The label ends in a note that being offline may be the cause, which sets this outcome apart from
 * the failure type, whose action carries a RequestError.
 */
export const POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFunktionsbereichHinzufuegenMulti nicht ausgeführt (evtl. Offline)';

export class PostFunktionsbereichHinzufuegenMultiAction {
  readonly type = POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI;

  /**
   * When optPayload is omitted or undefined it becomes null, so readers can test for null alone.
   */
  constructor(
    readonly funktionsbereichHinzufuegenMultiRequest: FunktionsbereichHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Mirrors the fields of the start action under a different type; the multi effect is registered
 * with the start type and so does not pick this one up.
 */
export class PostFunktionsbereichHinzufuegenMultiAusfuehrenAction {
  readonly type = POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_AUSFUEHREN;

  constructor(
    readonly funktionsbereichHinzufuegenMultiRequest: FunktionsbereichHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichHinzufuegenMultiErfolgreichAction {
  readonly type = POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_ERFOLGREICH;

  /**
   * The response type is unknown, so nothing about individual entries can be read from payload
   * without narrowing; the request is at hand for comparison.
   */
  constructor(
    readonly payload: unknown,
    readonly funktionsbereichHinzufuegenMultiRequest: FunktionsbereichHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichHinzufuegenMultiFehlerAction {
  readonly type = POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereichHinzufuegenMultiRequest: FunktionsbereichHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFunktionsbereichHinzufuegenMultiNichtAusgefuehrtAction {
  readonly type = POST_FUNKTIONSBEREICH_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT;

  /**
   * Neither request nor error is available here, just what the dispatcher chose to pass as
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFunktionsbereichHinzufuegenMultiActions =
  | PostFunktionsbereichHinzufuegenMultiAction
  | PostFunktionsbereichHinzufuegenMultiErfolgreichAction
  | PostFunktionsbereichHinzufuegenMultiFehlerAction;
