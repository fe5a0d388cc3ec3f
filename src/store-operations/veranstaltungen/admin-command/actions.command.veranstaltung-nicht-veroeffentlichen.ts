// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * These texts differ from those of the publishing command just by the "Nicht" inside the operation
 * name. Import the constants instead of typing the text, since a slip there would select the
 * opposite command.
 */
export const POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN =
  '[VeranstaltungenModul] PostVeranstaltungNichtVeroeffentlichen laden';
export const POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungNichtVeroeffentlichen ausführen';
export const POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungNichtVeroeffentlichen laden erfolgreich';
export const POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungNichtVeroeffentlichen Ladefehler';
export const POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungNichtVeroeffentlichen nicht ausgeführt (evtl. Offline)';

/**
 * Takes the same VeranstaltungRequest as the publishing action, so the compiler accepts the same
 * arguments for both. The class that is chosen, and with it the type literal, decides the
 * direction.
 */
export class PostVeranstaltungNichtVeroeffentlichenAction {
  readonly type = POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Built like the action above but with its own type, and absent from the union below, so a reducer
 * switch over that union needs no case for it.
 */
export class PostVeranstaltungNichtVeroeffentlichenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request is passed along so that a reducer can find the affected entry even when the unknown
 * payload tells it nothing usable.
 */
export class PostVeranstaltungNichtVeroeffentlichenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the error and the request together. A reducer that changed its state when the command
 * was asked for has what it needs here to identify the entry and undo that.
 */
export class PostVeranstaltungNichtVeroeffentlichenFehlerAction {
  readonly type = POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports neither success nor a RequestError, so handlers that wait for one of those two outcomes
 * have to listen for this type as well.
 */
export class PostVeranstaltungNichtVeroeffentlichenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_NICHT_VEROEFFENTLICHEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungNichtVeroeffentlichenActions =
  | PostVeranstaltungNichtVeroeffentlichenAction
  | PostVeranstaltungNichtVeroeffentlichenErfolgreichAction
  | PostVeranstaltungNichtVeroeffentlichenFehlerAction;
