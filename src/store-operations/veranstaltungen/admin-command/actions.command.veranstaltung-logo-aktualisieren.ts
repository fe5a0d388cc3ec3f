// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungLogoAktualisierenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * The first value is a prefix of the success value, so a test with startsWith would take a success
 * for a new request. Match with equality, as NgRx does.
 */
export const POST_VERANSTALTUNG_LOGO_AKTUALISIEREN = '[VeranstaltungenModul] PostVeranstaltungLogoAktualisieren laden';
export const POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungLogoAktualisieren ausführen';
export const POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungLogoAktualisieren laden erfolgreich';
export const POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_FEHLER =
  '[VeranstaltungenModul] PostVeranstaltungLogoAktualisieren Ladefehler';
export const POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungLogoAktualisieren nicht ausgeführt (evtl. Offline)';

/**
 * Uses its own request type instead of the plain VeranstaltungRequest. All constructor parameters
 * are readonly properties, so a handler can destructure them from the action, and assigning to
 * them is a compile error.
 */
export class PostVeranstaltungLogoAktualisierenAction {
  readonly type = POST_VERANSTALTUNG_LOGO_AKTUALISIEREN;

  constructor(
    readonly veranstaltungLogoAktualisierenRequest: VeranstaltungLogoAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the fields of the action above under another type string. Handlers for one do not react
 * to the other.
 */
export class PostVeranstaltungLogoAktualisierenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly veranstaltungLogoAktualisierenRequest: VeranstaltungLogoAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The request holds what was asked for and payload what came back. As payload is unknown, a
 * reducer that wants a value from it has to narrow or cast it first.
 */
export class PostVeranstaltungLogoAktualisierenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungLogoAktualisierenRequest: VeranstaltungLogoAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Because payload has a different type in the success and failure classes, a reducer gets the
 * RequestError typing only after it has narrowed on type.
 */
export class PostVeranstaltungLogoAktualisierenFehlerAction {
  readonly type = POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungLogoAktualisierenRequest: VeranstaltungLogoAktualisierenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With optPayload as its one argument, this action gives a handler no error and no request. The
 * null default means a handler must cope with having no context at all.
 */
export class PostVeranstaltungLogoAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_LOGO_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungLogoAktualisierenActions =
  | PostVeranstaltungLogoAktualisierenAction
  | PostVeranstaltungLogoAktualisierenErfolgreichAction
  | PostVeranstaltungLogoAktualisierenFehlerAction;
