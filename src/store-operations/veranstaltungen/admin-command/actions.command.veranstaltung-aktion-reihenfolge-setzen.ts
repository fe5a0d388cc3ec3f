// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungAktionReihenfolgeSetzenMultiRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for PostVeranstaltungAktionReihenfolgeSetzen, a call whose input is a single
 * VeranstaltungAktionReihenfolgeSetzenMultiRequest. That object passes through the start, execute,
 * success and failure actions, each marked with its own type string. A fifth action reports that
 * the call was not executed and leaves the request out. Reducers get a union of three of the
 * classes, which keeps the execute and not-executed actions out of their typed input.
 */
export const POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN =
  '[VeranstaltungenModul] PostVeranstaltungAktionReihenfolgeSetzen laden';
export const POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungAktionReihenfolgeSetzen ausführen';
export const POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungAktionReihenfolgeSetzen laden erfolgreich';
export const POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungAktionReihenfolgeSetzen Ladefehler';
export const POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungAktionReihenfolgeSetzen nicht ausgeführt (evtl. Offline)';

/**
 * The request type carries "Multi" although the operation name does not, so searching for the
 * operation name with "Request" attached will not find it.
 */
export class PostVeranstaltungAktionReihenfolgeSetzenAction {
  readonly type = POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN;

  constructor(
    readonly veranstaltungAktionReihenfolgeSetzenMultiRequest: VeranstaltungAktionReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionReihenfolgeSetzenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungAktionReihenfolgeSetzenMultiRequest: VeranstaltungAktionReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries the request alongside the untyped result, so a reducer that wants to apply the new order
 * can read it from the request without interpreting payload.
 */
export class PostVeranstaltungAktionReihenfolgeSetzenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungAktionReihenfolgeSetzenMultiRequest: VeranstaltungAktionReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionReihenfolgeSetzenFehlerAction {
  readonly type = POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_FEHLER;

  /**
   * Argument order is error, request, optPayload. The first two have different types, which lets
   * the compiler notice a swap unless the types happen to be compatible.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltungAktionReihenfolgeSetzenMultiRequest: VeranstaltungAktionReihenfolgeSetzenMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionReihenfolgeSetzenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_AKTION_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungAktionReihenfolgeSetzenActions =
  | PostVeranstaltungAktionReihenfolgeSetzenAction
  | PostVeranstaltungAktionReihenfolgeSetzenErfolgreichAction
  | PostVeranstaltungAktionReihenfolgeSetzenFehlerAction;
