// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * The shared prefix names the module and the operation, and the ending names the stage. Keep the
 * operation part distinct from the sibling commands, since handlers select on the full string.
 */
export const POST_VERANSTALTUNG_LOESCHEN = '[VeranstaltungenModul] PostVeranstaltungLoeschen laden';
export const POST_VERANSTALTUNG_LOESCHEN_AUSFUEHREN = '[VeranstaltungenModul] PostVeranstaltungLoeschen ausführen';
export const POST_VERANSTALTUNG_LOESCHEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungLoeschen laden erfolgreich';
export const POST_VERANSTALTUNG_LOESCHEN_FEHLER = '[VeranstaltungenModul] PostVeranstaltungLoeschen Ladefehler';
export const POST_VERANSTALTUNG_LOESCHEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungLoeschen nicht ausgeführt (evtl. Offline)';

/**
 * Has the same field types as other commands built on VeranstaltungRequest. The type literal is
 * what marks this one as a deletion, so it must stay tied to its own constant.
 */
export class PostVeranstaltungLoeschenAction {
  readonly type = POST_VERANSTALTUNG_LOESCHEN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, so code typed by that union sees the start, the success and the
 * failure but not this stage.
 */
export class PostVeranstaltungLoeschenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_LOESCHEN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A reducer that removes the entry from its state can take the identity from veranstaltungRequest
 * and need not rely on the unknown payload.
 */
export class PostVeranstaltungLoeschenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_LOESCHEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Returns the request with the error, which lets a handler say which deletion failed or build the
 * same action again.
 */
export class PostVeranstaltungLoeschenFehlerAction {
  readonly type = POST_VERANSTALTUNG_LOESCHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action: there is no RequestError to read here, and no request either.
 */
export class PostVeranstaltungLoeschenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_LOESCHEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungLoeschenActions =
  PostVeranstaltungLoeschenAction | PostVeranstaltungLoeschenErfolgreichAction | PostVeranstaltungLoeschenFehlerAction;
