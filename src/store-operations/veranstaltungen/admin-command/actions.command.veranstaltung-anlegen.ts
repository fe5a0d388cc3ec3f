// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungAnlegenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Models PostVeranstaltungAnlegen as a set of store actions that share one label and differ in the
 * stage named after it. The request enters with the start action and is handed on in the execute,
 * success and failure actions. Success adds a result of unknown type, failure adds a RequestError.
 * The exported union lists the start and these two outcomes.
 */
export const POST_VERANSTALTUNG_ANLEGEN = '[VeranstaltungenModul] PostVeranstaltungAnlegen laden';
export const POST_VERANSTALTUNG_ANLEGEN_AUSFUEHREN = '[VeranstaltungenModul] PostVeranstaltungAnlegen ausführen';
export const POST_VERANSTALTUNG_ANLEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungAnlegen laden erfolgreich';
export const POST_VERANSTALTUNG_ANLEGEN_FEHLER = '[VeranstaltungenModul] PostVeranstaltungAnlegen Ladefehler';
export const POST_VERANSTALTUNG_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungAnlegen nicht ausgeführt (evtl. Offline)';

/**
 * Holds the input of the call only; a value assigned by the server, if there is one, can appear at
 * the earliest in the payload of the success action.
 */
export class PostVeranstaltungAnlegenAction {
  readonly type = POST_VERANSTALTUNG_ANLEGEN;

  constructor(
    readonly veranstaltungAnlegenRequest: VeranstaltungAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAnlegenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungAnlegenRequest: VeranstaltungAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAnlegenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_ANLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungAnlegenRequest: VeranstaltungAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request that failed, so a handler can offer the same input again without having stored
 * it separately.
 */
export class PostVeranstaltungAnlegenFehlerAction {
  readonly type = POST_VERANSTALTUNG_ANLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungAnlegenRequest: VeranstaltungAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAnlegenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_ANLEGEN_NICHT_AUSGEFUEHRT;

  /**
   * Because optPayload is unknown, the compiler accepts any value here, including a request passed
   * by mistake.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungAnlegenActions =
  PostVeranstaltungAnlegenAction | PostVeranstaltungAnlegenErfolgreichAction | PostVeranstaltungAnlegenFehlerAction;
