// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungKopfdatenAktualisierenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * NgRx tells actions apart by these strings, so each must stay unique across the whole store. The
 * first is also the start of the success string, which goes on with "erfolgreich", so compare
 * whole strings and not prefixes.
 */
export const POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN =
  '[VeranstaltungenModul] PostVeranstaltungKopfdatenAktualisieren laden';
export const POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungKopfdatenAktualisieren ausführen';
export const POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungKopfdatenAktualisieren laden erfolgreich';
export const POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungKopfdatenAktualisieren Ladefehler';
export const POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungKopfdatenAktualisieren nicht ausgeführt (evtl. Offline)';

/**
 * Carries the header change that is asked for. Assigning the constant to a readonly field gives
 * type a literal type, so a switch on it narrows the union below to this class.
 */
export class PostVeranstaltungKopfdatenAktualisierenAction {
  readonly type = POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN;

  constructor(
    readonly veranstaltungKopfdatenAktualisierenRequest: VeranstaltungKopfdatenAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the action above, so the type string alone separates the two. The union
 * below leaves it out, and a reducer typed by that union cannot switch on it.
 */
export class PostVeranstaltungKopfdatenAktualisierenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly veranstaltungKopfdatenAktualisierenRequest: VeranstaltungKopfdatenAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request beside the result, so a handler can see which change succeeded. The payload is
 * unknown and has to be narrowed before its fields can be read.
 */
export class PostVeranstaltungKopfdatenAktualisierenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungKopfdatenAktualisierenRequest: VeranstaltungKopfdatenAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is a RequestError here, so check type before reading payload from the union.
 */
export class PostVeranstaltungKopfdatenAktualisierenFehlerAction {
  readonly type = POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungKopfdatenAktualisierenRequest: VeranstaltungKopfdatenAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no request. A handler that needs to know which change was not run can learn it only from
 * optPayload.
 */
export class PostVeranstaltungKopfdatenAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_KOPFDATEN_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungKopfdatenAktualisierenActions =
  | PostVeranstaltungKopfdatenAktualisierenAction
  | PostVeranstaltungKopfdatenAktualisierenErfolgreichAction
  | PostVeranstaltungKopfdatenAktualisierenFehlerAction;
