// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichTriggerRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_TRIGGER_ENTFERNEN = '[DisplaysteuerungModul] PostBereichTriggerEntfernen laden';
export const POST_BEREICH_TRIGGER_ENTFERNEN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichTriggerEntfernen ausführen';
export const POST_BEREICH_TRIGGER_ENTFERNEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichTriggerEntfernen laden erfolgreich';
export const POST_BEREICH_TRIGGER_ENTFERNEN_FEHLER = '[DisplaysteuerungModul] PostBereichTriggerEntfernen Ladefehler';
export const POST_BEREICH_TRIGGER_ENTFERNEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichTriggerEntfernen nicht ausgeführt (evtl. Offline)';

export class PostBereichTriggerEntfernenAction {
  readonly type = POST_BEREICH_TRIGGER_ENTFERNEN;

  constructor(
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerEntfernenAusfuehrenAction {
  readonly type = POST_BEREICH_TRIGGER_ENTFERNEN_AUSFUEHREN;

  constructor(
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerEntfernenErfolgreichAction {
  readonly type = POST_BEREICH_TRIGGER_ENTFERNEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerEntfernenFehlerAction {
  readonly type = POST_BEREICH_TRIGGER_ENTFERNEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichTriggerRequest: BereichTriggerRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerEntfernenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_TRIGGER_ENTFERNEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichTriggerEntfernenActions =
  | PostBereichTriggerEntfernenAction
  | PostBereichTriggerEntfernenErfolgreichAction
  | PostBereichTriggerEntfernenFehlerAction;
