// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungAktionEntfernenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Describes the stages of PostVeranstaltungAktionEntfernen as store actions, each made of a type
 * string and the data known at that stage. The start and execute actions hold the request, the
 * success and failure actions put a result or an error in front of it, and the last class holds
 * just optPayload. "Aktion" in these names belongs to the operation, whereas the suffix "Action"
 * marks a store action.
 */
export const POST_VERANSTALTUNG_AKTION_ENTFERNEN = '[VeranstaltungenModul] PostVeranstaltungAktionEntfernen laden';
export const POST_VERANSTALTUNG_AKTION_ENTFERNEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungAktionEntfernen ausführen';
export const POST_VERANSTALTUNG_AKTION_ENTFERNEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungAktionEntfernen laden erfolgreich';
export const POST_VERANSTALTUNG_AKTION_ENTFERNEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungAktionEntfernen Ladefehler';
export const POST_VERANSTALTUNG_AKTION_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungAktionEntfernen nicht ausgeführt (evtl. Offline)';

/**
 * Belongs to the union at the end of the file, so a reducer can react to the start of the call
 * before any outcome is known.
 */
export class PostVeranstaltungAktionEntfernenAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ENTFERNEN;

  constructor(
    readonly veranstaltungAktionEntfernenRequest: VeranstaltungAktionEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionEntfernenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungAktionEntfernenRequest: VeranstaltungAktionEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the request next to the result because payload is unknown and gives no typed way to find
 * out what was removed.
 */
export class PostVeranstaltungAktionEntfernenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungAktionEntfernenRequest: VeranstaltungAktionEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostVeranstaltungAktionEntfernenFehlerAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungAktionEntfernenRequest: VeranstaltungAktionEntfernenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A separate type from the failure action: there is no RequestError here, and code that handles
 * only failures will not match it.
 */
export class PostVeranstaltungAktionEntfernenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_AKTION_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungAktionEntfernenActions =
  | PostVeranstaltungAktionEntfernenAction
  | PostVeranstaltungAktionEntfernenErfolgreichAction
  | PostVeranstaltungAktionEntfernenFehlerAction;
