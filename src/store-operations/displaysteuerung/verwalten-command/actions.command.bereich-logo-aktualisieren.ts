// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichLogoRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_LOGO_AKTUALISIEREN = '[DisplaysteuerungModul] PostBereichLogoAktualisieren laden';
export const POST_BEREICH_LOGO_AKTUALISIEREN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichLogoAktualisieren ausführen';
export const POST_BEREICH_LOGO_AKTUALISIEREN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichLogoAktualisieren laden erfolgreich';
export const POST_BEREICH_LOGO_AKTUALISIEREN_FEHLER = '[DisplaysteuerungModul] PostBereichLogoAktualisieren Ladefehler';
export const POST_BEREICH_LOGO_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichLogoAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostBereichLogoAktualisierenAction {
  readonly type = POST_BEREICH_LOGO_AKTUALISIEREN;

  constructor(
    readonly bereichLogoRequest: BereichLogoRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichLogoAktualisierenAusfuehrenAction {
  readonly type = POST_BEREICH_LOGO_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly bereichLogoRequest: BereichLogoRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichLogoAktualisierenErfolgreichAction {
  readonly type = POST_BEREICH_LOGO_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichLogoRequest: BereichLogoRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichLogoAktualisierenFehlerAction {
  readonly type = POST_BEREICH_LOGO_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichLogoRequest: BereichLogoRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichLogoAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_LOGO_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichLogoAktualisierenActions =
  | PostBereichLogoAktualisierenAction
  | PostBereichLogoAktualisierenErfolgreichAction
  | PostBereichLogoAktualisierenFehlerAction;
