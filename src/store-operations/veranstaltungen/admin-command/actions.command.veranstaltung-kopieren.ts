// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { VeranstaltungRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * These five values share one prefix and differ in their endings. They are the runtime identity of
 * the actions, so changing one affects anything that matches on the text instead of importing the
 * constant.
 */
export const POST_VERANSTALTUNG_KOPIEREN = '[VeranstaltungenModul] PostVeranstaltungKopieren laden';
export const POST_VERANSTALTUNG_KOPIEREN_AUSFUEHREN = '[VeranstaltungenModul] PostVeranstaltungKopieren ausführen';
export const POST_VERANSTALTUNG_KOPIEREN_ERFOLGREICH =
  '[VeranstaltungenModul] PostVeranstaltungKopieren laden erfolgreich';
export const POST_VERANSTALTUNG_KOPIEREN_FEHLER = '[VeranstaltungenModul] PostVeranstaltungKopieren Ladefehler';
export const POST_VERANSTALTUNG_KOPIEREN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostVeranstaltungKopieren nicht ausgeführt (evtl. Offline)';

/**
 * Carries the VeranstaltungRequest to act on. Leaving out optPayload, or passing undefined, stores
 * null, while an explicit value such as 0 or an empty string is kept.
 */
export class PostVeranstaltungKopierenAction {
  readonly type = POST_VERANSTALTUNG_KOPIEREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * To the compiler this differs from PostVeranstaltungKopierenAction just by the literal in type,
 * so swapping the two constants would change which handlers respond without touching any field.
 */
export class PostVeranstaltungKopierenAusfuehrenAction {
  readonly type = POST_VERANSTALTUNG_KOPIEREN_AUSFUEHREN;

  constructor(
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The veranstaltungRequest is the one that was sent, while whatever came back is in payload, typed
 * unknown so that readers must check its shape.
 */
export class PostVeranstaltungKopierenErfolgreichAction {
  readonly type = POST_VERANSTALTUNG_KOPIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes the error first and the request second, in the same positions as the success action.
 */
export class PostVeranstaltungKopierenFehlerAction {
  readonly type = POST_VERANSTALTUNG_KOPIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungRequest: VeranstaltungRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Outside the reducer union below, and without the request; context has to come through
 * optPayload.
 */
export class PostVeranstaltungKopierenNichtAusgefuehrtAction {
  readonly type = POST_VERANSTALTUNG_KOPIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostVeranstaltungKopierenActions =
  PostVeranstaltungKopierenAction | PostVeranstaltungKopierenErfolgreichAction | PostVeranstaltungKopierenFehlerAction;
