// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Holds the action vocabulary for posting an AufgabeRequest as an Eskalation. A start action
 * brings the request in, and success or failure hands the same request back together with a result
 * or a RequestError. The strings are what NgRx compares when it routes an action, so each one has
 * to stay unique across the whole store.
 */
export const POST_AUFGABE_ESKALATION_VERSENDEN = '[VeranstaltungenModul] PostAufgabeEskalationVersenden laden';
export const POST_AUFGABE_ESKALATION_VERSENDEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostAufgabeEskalationVersenden ausführen';
export const POST_AUFGABE_ESKALATION_VERSENDEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostAufgabeEskalationVersenden laden erfolgreich';
export const POST_AUFGABE_ESKALATION_VERSENDEN_FEHLER =
  '[VeranstaltungenModul] PostAufgabeEskalationVersenden Ladefehler';
export const POST_AUFGABE_ESKALATION_VERSENDEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostAufgabeEskalationVersenden nicht ausgeführt (evtl. Offline)';

export class PostAufgabeEskalationVersendenAction {
  readonly type = POST_AUFGABE_ESKALATION_VERSENDEN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Structurally a twin of the start action; only the literal in type keeps the two apart for the
 * compiler and at run time.
 */
export class PostAufgabeEskalationVersendenAusfuehrenAction {
  readonly type = POST_AUFGABE_ESKALATION_VERSENDEN_AUSFUEHREN;

  constructor(
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request next to the result, so that overlapping calls for different tasks can be told
 * apart.
 */
export class PostAufgabeEskalationVersendenErfolgreichAction {
  readonly type = POST_AUFGABE_ESKALATION_VERSENDEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is a RequestError, while under the success type it is unknown; check type before
 * reading it.
 */
export class PostAufgabeEskalationVersendenFehlerAction {
  readonly type = POST_AUFGABE_ESKALATION_VERSENDEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeRequest: AufgabeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With no argument optPayload is null, and the action then says nothing about which request was
 * meant.
 */
export class PostAufgabeEskalationVersendenNichtAusgefuehrtAction {
  readonly type = POST_AUFGABE_ESKALATION_VERSENDEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostAufgabeEskalationVersendenActions =
  | PostAufgabeEskalationVersendenAction
  | PostAufgabeEskalationVersendenErfolgreichAction
  | PostAufgabeEskalationVersendenFehlerAction;
