// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { ChecklisteHinzufuegenMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Provides the type strings and action classes for PostChecklisteHinzufuegenMulti. A
 * ChecklisteHinzufuegenMultiRequest goes in with the first action and is carried again by the
 * execute, success and failure actions, so no handler of these has to look it up elsewhere.
 * optPayload is an extra value of the caller's choice that every class accepts and stores unread.
 * The union at the end covers start, success and failure only.
 */
export const POST_CHECKLISTE_HINZUFUEGEN_MULTI = '[VeranstaltungenModul] PostChecklisteHinzufuegenMulti laden';
export const POST_CHECKLISTE_HINZUFUEGEN_MULTI_AUSFUEHREN =
  '[VeranstaltungenModul] PostChecklisteHinzufuegenMulti ausführen';
export const POST_CHECKLISTE_HINZUFUEGEN_MULTI_ERFOLGREICH =
  '[VeranstaltungenModul] PostChecklisteHinzufuegenMulti laden erfolgreich';
export const POST_CHECKLISTE_HINZUFUEGEN_MULTI_FEHLER =
  '[VeranstaltungenModul] PostChecklisteHinzufuegenMulti Ladefehler';
export const POST_CHECKLISTE_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostChecklisteHinzufuegenMulti nicht ausgeführt (evtl. Offline)';

/**
 * One action holds the whole multi request; there is no action per entry, so success and failure
 * are also reported for the request as a whole.
 */
export class PostChecklisteHinzufuegenMultiAction {
  readonly type = POST_CHECKLISTE_HINZUFUEGEN_MULTI;

  constructor(
    readonly checklisteHinzufuegenMultiRequest: ChecklisteHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteHinzufuegenMultiAusfuehrenAction {
  readonly type = POST_CHECKLISTE_HINZUFUEGEN_MULTI_AUSFUEHREN;

  /**
   * The request is stored by reference, so changing the object after construction also changes
   * what this action shows.
   */
  constructor(
    readonly checklisteHinzufuegenMultiRequest: ChecklisteHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteHinzufuegenMultiErfolgreichAction {
  readonly type = POST_CHECKLISTE_HINZUFUEGEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly checklisteHinzufuegenMultiRequest: ChecklisteHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteHinzufuegenMultiFehlerAction {
  readonly type = POST_CHECKLISTE_HINZUFUEGEN_MULTI_FEHLER;

  /**
   * The error is typed as RequestError, while the success action leaves its payload unknown;
   * checking type first tells a handler which of the two it has.
   */
  constructor(
    readonly payload: RequestError,
    readonly checklisteHinzufuegenMultiRequest: ChecklisteHinzufuegenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostChecklisteHinzufuegenMultiNichtAusgefuehrtAction {
  readonly type = POST_CHECKLISTE_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostChecklisteHinzufuegenMultiActions =
  | PostChecklisteHinzufuegenMultiAction
  | PostChecklisteHinzufuegenMultiErfolgreichAction
  | PostChecklisteHinzufuegenMultiFehlerAction;
