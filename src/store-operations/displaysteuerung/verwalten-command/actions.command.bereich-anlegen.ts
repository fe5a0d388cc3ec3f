// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for creating a Bereich. The start action carries the BereichRequest, and
 * the success and failure actions carry it again next to the result or the error, so the outcome
 * can be understood without looking back at the start action.
 */
export const POST_BEREICH_ANLEGEN = '[DisplaysteuerungModul] PostBereichAnlegen laden';
export const POST_BEREICH_ANLEGEN_AUSFUEHREN = '[DisplaysteuerungModul] PostBereichAnlegen ausführen';
export const POST_BEREICH_ANLEGEN_ERFOLGREICH = '[DisplaysteuerungModul] PostBereichAnlegen laden erfolgreich';
export const POST_BEREICH_ANLEGEN_FEHLER = '[DisplaysteuerungModul] PostBereichAnlegen Ladefehler';
export const POST_BEREICH_ANLEGEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichAnlegen nicht ausgeführt (evtl. Offline)';

export class PostBereichAnlegenAction {
  readonly type = POST_BEREICH_ANLEGEN;

  constructor(
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichAnlegenAusfuehrenAction {
  readonly type = POST_BEREICH_ANLEGEN_AUSFUEHREN;

  constructor(
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichAnlegenErfolgreichAction {
  readonly type = POST_BEREICH_ANLEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichAnlegenFehlerAction {
  readonly type = POST_BEREICH_ANLEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichRequest: BereichRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops the request, so a handler cannot repeat the creation from this action unless optPayload
 * holds what it needs.
 */
export class PostBereichAnlegenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_ANLEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichAnlegenActions =
  PostBereichAnlegenAction | PostBereichAnlegenErfolgreichAction | PostBereichAnlegenFehlerAction;
