// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRolleRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * The name repeats "Veranstaltung" because the operation name itself begins with it. Keep the
 * constant, the text and the class in step, as the text is what handlers compare at runtime.
 */
export const POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN =
  '[VeranstaltungenModul] PostVeranstaltungVeranstaltungleiterFestlegen laden';
export const POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungVeranstaltungleiterFestlegen ausführen';
export const POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungVeranstaltungleiterFestlegen laden erfolgreich';
export const POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungVeranstaltungleiterFestlegen Ladefehler';
export const POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungVeranstaltungleiterFestlegen nicht ausgeführt (evtl. Offline)';

/**
 * Built on VeranstaltungRolleRequest, unlike the commands that take a plain VeranstaltungRequest,
 * so the property to destructure is veranstaltungRolleRequest.
 */
export class PostVeranstaltungVeranstaltungleiterFestlegenAction {
  readonly type = POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN;

  constructor(
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Identical in shape to the action above, and told apart by type alone. It is not in the reducer
 * union, so a case for its constant in a switch over that union does not compile.
 */
export class PostVeranstaltungVeranstaltungleiterFestlegenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer can take the assignment that was made from veranstaltungRolleRequest, since payload is
 * unknown and promises no particular content.
 */
export class PostVeranstaltungVeranstaltungleiterFestlegenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the rejected assignment next to the RequestError, so a handler can report both without
 * looking anything up in the store.
 */
export class PostVeranstaltungVeranstaltungleiterFestlegenFehlerAction {
  readonly type = POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRolleRequest: VeranstaltungRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither the role request nor an error is available here. For example, built with no argument it
 * holds just its type and an optPayload of null.
 */
export class PostVeranstaltungVeranstaltungleiterFestlegenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_VERANSTALTUNGLEITER_FESTLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungVeranstaltungleiterFestlegenActions =
  | PostVeranstaltungVeranstaltungleiterFestlegenAction
  | PostVeranstaltungVeranstaltungleiterFestlegenErfolgreichAction
  | PostVeranstaltungVeranstaltungleiterFestlegenFehlerAction;
