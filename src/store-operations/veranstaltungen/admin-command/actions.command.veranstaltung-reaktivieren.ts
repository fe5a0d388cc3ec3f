// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * The strings serve both as runtime values and, through the const declarations, as literal types.
 * Widening one to string would stop the union below from narrowing on type.
 */
export const POST_VERANSTALTUNG_REAKTIVIEREN = '[VeranstaltungenModul] PostVeranstaltungReaktivieren laden';
export const POST_VERANSTALTUNG_REAKTIVIEREN_AUSFUEHREN =
  '[VeranstaltungenModul] PostVeranstaltungReaktivieren ausführen';
export const POST_VERANSTALTUNG_REAKTIVIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungReaktivieren laden erfolgreich';
export const POST_VERANSTALTUNG_REAKTIVIEREN_FEHLER = '[VeranstaltungenModul] PostVeranstaltungReaktivieren Ladefehler';
export const POST_VERANSTALTUNG_REAKTIVIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungReaktivieren nicht ausgeführt (evtl. Offline)';

/**
 * The optPayload is free context for the caller and is typed unknown, so whoever reads it must
 * know or check what was put in. It is null when nothing was given.
 */
export class PostVeranstaltungReaktivierenAction {
  readonly type = POST_VERANSTALTUNG_REAKTIVIEREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Shares its fields with the action above. A handler that should react to both has to name both
 * constants.
 */
export class PostVeranstaltungReaktivierenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_REAKTIVIEREN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Argument order matters: result, then request, then optPayload. The request is required, so a
 * success cannot be built without saying what it belongs to.
 */
export class PostVeranstaltungReaktivierenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_REAKTIVIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error sits in payload, the same property that holds the result on success, so reading
 * payload without looking at type mixes up the two.
 */
export class PostVeranstaltungReaktivierenFehlerAction {
  readonly type = POST_VERANSTALTUNG_REAKTIVIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The only class of this command without a request; put an identifier in optPayload if a handler
 * has to tell several attempts apart.
 */
export class PostVeranstaltungReaktivierenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_REAKTIVIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungReaktivierenActions =
  | PostVeranstaltungReaktivierenAction
  | PostVeranstaltungReaktivierenErfolgreichAction
  | PostVeranstaltungReaktivierenFehlerAction;
