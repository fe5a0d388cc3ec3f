// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerNutzungsBedingungenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for posting a BenutzerNutzungsBedingungenRequest. The request
 * enters with the trigger action and is repeated in the success and failure actions, which add the
 * outcome as payload. A reducer typed with the exported union sees trigger, success and failure,
 * but neither the Ausfuehren nor the NichtAusgefuehrt action.
 */
export const POST_NUTZUNGSBEDINGUNGEN = '[BenutzerverwaltungModul] PostNutzungsbedingungen laden';
export const POST_NUTZUNGSBEDINGUNGEN_AUSFUEHREN = '[BenutzerverwaltungModul] PostNutzungsbedingungen ausführen';
export const POST_NUTZUNGSBEDINGUNGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] PostNutzungsbedingungen laden erfolgreich';
export const POST_NUTZUNGSBEDINGUNGEN_FEHLER = '[BenutzerverwaltungModul] PostNutzungsbedingungen Ladefehler';
export const POST_NUTZUNGSBEDINGUNGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostNutzungsbedingungen nicht ausgeführt (evtl. Offline)';

/**
 * optPayload falls back to null when it is omitted or undefined; other values, including 0 and an
 * empty string, are kept as passed.
 */
export class PostNutzungsbedingungenAction {
  readonly type = POST_NUTZUNGSBEDINGUNGEN;

  constructor(
    readonly benutzerNutzungsBedingungenRequest: BenutzerNutzungsBedingungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostNutzungsbedingungenAusfuehrenAction {
  readonly type = POST_NUTZUNGSBEDINGUNGEN_AUSFUEHREN;

  constructor(
    readonly benutzerNutzungsBedingungenRequest: BenutzerNutzungsBedingungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response is typed unknown, so what was submitted is better read from
 * benutzerNutzungsBedingungenRequest than from payload.
 */
export class PostNutzungsbedingungenErfolgreichAction {
  readonly type = POST_NUTZUNGSBEDINGUNGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly benutzerNutzungsBedingungenRequest: BenutzerNutzungsBedingungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostNutzungsbedingungenFehlerAction {
  readonly type = POST_NUTZUNGSBEDINGUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzerNutzungsBedingungenRequest: BenutzerNutzungsBedingungenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has optPayload as its sole constructor argument, so it cannot be built from the request the way
 * the other classes here are.
 */
export class PostNutzungsbedingungenNichtAusgefuehrtAction {
  readonly type = POST_NUTZUNGSBEDINGUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostNutzungsbedingungenActions =
  PostNutzungsbedingungenAction | PostNutzungsbedingungenErfolgreichAction | PostNutzungsbedingungenFehlerAction;
