// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichRolleRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_ROLLE_ENTFERNEN = '[DisplaysteuerungModul] PostBereichRolleEntfernen laden';
export const POST_BEREICH_ROLLE_ENTFERNEN_AUSFUEHREN = '[DisplaysteuerungModul] PostBereichRolleEntfernen ausführen';
export const POST_BEREICH_ROLLE_ENTFERNEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichRolleEntfernen laden erfolgreich';
export const POST_BEREICH_ROLLE_ENTFERNEN_FEHLER = '[DisplaysteuerungModul] PostBereichRolleEntfernen Ladefehler';
export const POST_BEREICH_ROLLE_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichRolleEntfernen nicht ausgeführt (evtl. Offline)';

export class PostBereichRolleEntfernenAction {
  readonly type = POST_BEREICH_ROLLE_ENTFERNEN;

  constructor(
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleEntfernenAusfuehrenAction {
  readonly type = POST_BEREICH_ROLLE_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleEntfernenErfolgreichAction {
  readonly type = POST_BEREICH_ROLLE_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleEntfernenFehlerAction {
  readonly type = POST_BEREICH_ROLLE_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleEntfernenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_ROLLE_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichRolleEntfernenActions =
  PostBereichRolleEntfernenAction | PostBereichRolleEntfernenErfolgreichAction | PostBereichRolleEntfernenFehlerAction;
