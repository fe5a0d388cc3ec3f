// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleAnlegenRequest } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes of a command that sends a RolleAnlegenRequest. The start,
 * success and failure actions all carry that request, so an outcome can be matched to what was
 * sent, and these three form the union for reducers.
 */
export const POST_ROLLE_ANLEGEN = '[BenutzerverwaltungModul] PostRolleAnlegen laden';
export const POST_ROLLE_ANLEGEN_AUSFUEHREN = '[BenutzerverwaltungModul] PostRolleAnlegen ausführen';
export const POST_ROLLE_ANLEGEN_ERFOLGREICH = '[BenutzerverwaltungModul] PostRolleAnlegen laden erfolgreich';
export const POST_ROLLE_ANLEGEN_FEHLER = '[BenutzerverwaltungModul] PostRolleAnlegen Ladefehler';
export const POST_ROLLE_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] PostRolleAnlegen nicht ausgeführt (evtl. Offline)';

/**
 * The request is mandatory and optPayload is not: with a request r alone, the action holds the
 * "laden" type, r and a null optPayload. The request is kept by reference, and readonly does not
 * protect its inner fields.
 */
export class PostRolleAnlegenAction {
  readonly type = POST_ROLLE_ANLEGEN;

  constructor(
    readonly rolleAnlegenRequest: RolleAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleAnlegenAusfuehrenAction {
  readonly type = POST_ROLLE_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly rolleAnlegenRequest: RolleAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The response comes before the request, unlike the start action, where the request is the first
 * argument.
 */
export class PostRolleAnlegenErfolgreichAction {
  readonly type = POST_ROLLE_ANLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly rolleAnlegenRequest: RolleAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostRolleAnlegenFehlerAction {
  readonly type = POST_ROLLE_ANLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolleAnlegenRequest: RolleAnlegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no request, so optPayload is the only link back to the dispatch it belongs to.
 */
export class PostRolleAnlegenNichtAusgefuehrtAction {
  readonly type = POST_ROLLE_ANLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostRolleAnlegenActions =
  PostRolleAnlegenAction | PostRolleAnlegenErfolgreichAction | PostRolleAnlegenFehlerAction;
