// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for deleting a role, from the request through to its outcome. A
 * PostRolleLoeschenAction carries the request, and its effect answers with the success or failure
 * action, which repeats that request and optPayload so that a listener can match the result to its
 * cause. The type strings tell the actions apart at runtime, so each must stay unique in the
 * store.
 */
export const POST_ROLLE_LOESCHEN = '[BenutzerverwaltungModul] PostRolleLoeschen laden';
export const POST_ROLLE_LOESCHEN_AUSFUEHREN = '[BenutzerverwaltungModul] PostRolleLoeschen ausführen';
export const POST_ROLLE_LOESCHEN_ERFOLGREICH = '[BenutzerverwaltungModul] PostRolleLoeschen laden erfolgreich';
export const POST_ROLLE_LOESCHEN_FEHLER = '[BenutzerverwaltungModul] PostRolleLoeschen Ladefehler';
export const POST_ROLLE_LOESCHEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleLoeschen nicht ausgeführt (evtl. Offline)';

export class PostRolleLoeschenAction {
  readonly type = POST_ROLLE_LOESCHEN;

  constructor(
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds the same data as PostRolleLoeschenAction under another type. It is absent from
 * PostRolleLoeschenActions, so a reducer typed with that union has no case for it.
 */
export class PostRolleLoeschenAusfuehrenAction {
  readonly type = POST_ROLLE_LOESCHEN_AUSFUEHREN;

  constructor(
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is unknown, so a consumer must narrow it before reading it; the role concerned is
 * found in rolleRequest.
 */
export class PostRolleLoeschenErfolgreichAction {
  readonly type = POST_ROLLE_LOESCHEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleLoeschenFehlerAction {
  readonly type = POST_ROLLE_LOESCHEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleRequest: RolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no rolleRequest, so optPayload is the one place where a caller's context can travel.
 */
export class PostRolleLoeschenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_LOESCHEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleLoeschenActions =
  PostRolleLoeschenAction | PostRolleLoeschenErfolgreichAction | PostRolleLoeschenFehlerAction;
