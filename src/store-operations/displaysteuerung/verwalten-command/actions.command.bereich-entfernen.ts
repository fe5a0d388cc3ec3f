// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for removing a Bereich. They have the same fields as those for creating
 * one, including the BereichRequest type, so the type string is what separates the two operations
 * at runtime. The outcome actions repeat the request beside the result or error.
 */
export const POST_BEREICH_ENTFERNEN = '[DisplaysteuerungModul] PostBereichEntfernen laden';
export const POST_BEREICH_ENTFERNEN_AUSFUEHREN = '[DisplaysteuerungModul] PostBereichEntfernen ausführen';
export const POST_BEREICH_ENTFERNEN_ERFOLGREICH = '[DisplaysteuerungModul] PostBereichEntfernen laden erfolgreich';
export const POST_BEREICH_ENTFERNEN_FEHLER = '[DisplaysteuerungModul] PostBereichEntfernen Ladefehler';
export const POST_BEREICH_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichEntfernen nicht ausgeführt (evtl. Offline)';

export class PostBereichEntfernenAction {
  readonly type = POST_BEREICH_ENTFERNEN;

  constructor(
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichEntfernenAusfuehrenAction {
  readonly type = POST_BEREICH_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichEntfernenErfolgreichAction {
  readonly type = POST_BEREICH_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With the request included, a reducer can undo a removal it had already applied for the start
 * action.
 */
export class PostBereichEntfernenFehlerAction {
  readonly type = POST_BEREICH_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither request nor error is included, and the union below omits this class.
 */
export class PostBereichEntfernenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichEntfernenActions =
  PostBereichEntfernenAction | PostBereichEntfernenErfolgreichAction | PostBereichEntfernenFehlerAction;
