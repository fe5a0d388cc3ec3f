// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichTriggerDatenRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_TRIGGER_AKTUALISIEREN = '[DisplaysteuerungModul] PostBereichTriggerAktualisieren laden';
export const POST_BEREICH_TRIGGER_AKTUALISIEREN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichTriggerAktualisieren ausführen';
export const POST_BEREICH_TRIGGER_AKTUALISIEREN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichTriggerAktualisieren laden erfolgreich';
export const POST_BEREICH_TRIGGER_AKTUALISIEREN_FEHLER =
  '[DisplaysteuerungModul] PostBereichTriggerAktualisieren Ladefehler';
export const POST_BEREICH_TRIGGER_AKTUALISIEREN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichTriggerAktualisieren nicht ausgeführt (evtl. Offline)';

export class PostBereichTriggerAktualisierenAction {
  readonly type = POST_BEREICH_TRIGGER_AKTUALISIEREN;

  constructor(
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerAktualisierenAusfuehrenAction {
  readonly type = POST_BEREICH_TRIGGER_AKTUALISIEREN_AUSFUEHREN;

  constructor(
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerAktualisierenErfolgreichAction {
  readonly type = POST_BEREICH_TRIGGER_AKTUALISIEREN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerAktualisierenFehlerAction {
  readonly type = POST_BEREICH_TRIGGER_AKTUALISIEREN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerAktualisierenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_TRIGGER_AKTUALISIEREN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichTriggerAktualisierenActions =
  | PostBereichTriggerAktualisierenAction
  | PostBereichTriggerAktualisierenErfolgreichAction
  | PostBereichTriggerAktualisierenFehlerAction;
