// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Each stage has its own string, and the success string extends the first one by a further word.
 * Handlers therefore need the exact value; a search for the shorter text finds both.
 */
export const POST_VERANSTALTUNG_VEROEFFENTLICHEN = '[VeranstaltungenModul] PostVeranstaltungVeroeffentlichen laden';
export const POST_VERANSTALTUNG_VEROEFFENTLICHEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungVeroeffentlichen ausführen';
export const POST_VERANSTALTUNG_VEROEFFENTLICHEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungVeroeffentlichen laden erfolgreich';
export const POST_VERANSTALTUNG_VEROEFFENTLICHEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungVeroeffentlichen Ladefehler';
export const POST_VERANSTALTUNG_VEROEFFENTLICHEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungVeroeffentlichen nicht ausgeführt (evtl. Offline)';

/**
 * The literal in type is what separates this from the unpublishing action, which has the same
 * fields. Within the union below it also separates the start from the two outcomes.
 */
export class PostVeranstaltungVeroeffentlichenAction {
  readonly type = POST_VERANSTALTUNG_VEROEFFENTLICHEN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Kept out of the union below, so adding a reducer case for this stage means extending that union
 * first.
 */
export class PostVeranstaltungVeroeffentlichenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_VEROEFFENTLICHEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The originating request travels with the result, so when several commands overlap a handler can
 * match each success to its own entry instead of assuming the latest one.
 */
export class PostVeranstaltungVeroeffentlichenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_VEROEFFENTLICHEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Differs from the success class in the type literal and in payload, which is a RequestError here
 * and can be read without narrowing once type has been checked.
 */
export class PostVeranstaltungVeroeffentlichenFehlerAction {
  readonly type = POST_VERANSTALTUNG_VEROEFFENTLICHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Handlers that end a waiting state on success or failure do not see this action unless they also
 * list its constant.
 */
export class PostVeranstaltungVeroeffentlichenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_VEROEFFENTLICHEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungVeroeffentlichenActions =
  | PostVeranstaltungVeroeffentlichenAction
  | PostVeranstaltungVeroeffentlichenErfolgreichAction
  | PostVeranstaltungVeroeffentlichenFehlerAction;
