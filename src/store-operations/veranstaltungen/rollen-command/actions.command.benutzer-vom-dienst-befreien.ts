// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { BenutzerVomDienstBefreienRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Describes one command that releases a Benutzer from a Dienst as a set of store actions. The
 * trigger carries the request body, the effect in effects.command.benutzer-vom-dienst-befreien
 * posts it, and the success or failure action brings back the result together with that same body
 * and optPayload. Reducers and effects tell the actions apart by the type string, so these strings
 * must stay unique in the store.
 */
export const POST_BENUTZER_VOM_DIENST_BEFREIEN = '[VeranstaltungenModul] PostBenutzerVomDienstBefreien laden';
export const POST_BENUTZER_VOM_DIENST_BEFREIEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostBenutzerVomDienstBefreien ausführen';
export const POST_BENUTZER_VOM_DIENST_BEFREIEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostBenutzerVomDienstBefreien laden erfolgreich';
export const POST_BENUTZER_VOM_DIENST_BEFREIEN_FEHLER =
  '[VeranstaltungenModul] PostBenutzerVomDienstBefreien Ladefehler';
export const POST_BENUTZER_VOM_DIENST_BEFREIEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostBenutzerVomDienstBefreien nicht ausgeführt (evtl. Offline)';

/**
 * The text behind this type says "laden", yet dispatching it leads to the post call, not to a
 * read.
 */
export class PostBenutzerVomDienstBefreienAction {
  readonly type = POST_BENUTZER_VOM_DIENST_BEFREIEN;

  constructor(
    readonly benutzerVomDienstBefreienRequest: BenutzerVomDienstBefreienRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a member of the union below, so a reducer typed with that union cannot name this type in a
 * case without a compile error.
 */
export class PostBenutzerVomDienstBefreienAusfuehrenAction {
  readonly type = POST_BENUTZER_VOM_DIENST_BEFREIEN_AUSFUEHREN;

  constructor(
    readonly benutzerVomDienstBefreienRequest: BenutzerVomDienstBefreienRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown, so a consumer must narrow it before reading anything from it; the request
 * beside it is fully typed.
 */
export class PostBenutzerVomDienstBefreienErfolgreichAction {
  readonly type = POST_BENUTZER_VOM_DIENST_BEFREIEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly benutzerVomDienstBefreienRequest: BenutzerVomDienstBefreienRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBenutzerVomDienstBefreienFehlerAction {
  readonly type = POST_BENUTZER_VOM_DIENST_BEFREIEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly benutzerVomDienstBefreienRequest: BenutzerVomDienstBefreienRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request, so a dispatcher that needs to recognise its own call must put a marker in
 * optPayload.
 */
export class PostBenutzerVomDienstBefreienNichtAusgefuehrtAction {
  readonly type = POST_BENUTZER_VOM_DIENST_BEFREIEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBenutzerVomDienstBefreienActions =
  | PostBenutzerVomDienstBefreienAction
  | PostBenutzerVomDienstBefreienErfolgreichAction
  | PostBenutzerVomDienstBefreienFehlerAction;
