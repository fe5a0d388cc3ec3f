// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichTriggerReihenfolgeRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN =
  '[DisplaysteuerungModul] PostBereichTriggerReihenfolgeSetzen laden';
export const POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichTriggerReihenfolgeSetzen ausführen';
export const POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichTriggerReihenfolgeSetzen laden erfolgreich';
export const POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_FEHLER =
  '[DisplaysteuerungModul] PostBereichTriggerReihenfolgeSetzen Ladefehler';
export const POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichTriggerReihenfolgeSetzen nicht ausgeführt (evtl. Offline)';

export class PostBereichTriggerReihenfolgeSetzenAction {
  readonly type = POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN;

  constructor(
    readonly bereichTriggerReihenfolgeRequest: BereichTriggerReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerReihenfolgeSetzenAusfuehrenAction {
  readonly type = POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_AUSFUEHREN;

  constructor(
    readonly bereichTriggerReihenfolgeRequest: BereichTriggerReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerReihenfolgeSetzenErfolgreichAction {
  readonly type = POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichTriggerReihenfolgeRequest: BereichTriggerReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerReihenfolgeSetzenFehlerAction {
  readonly type = POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichTriggerReihenfolgeRequest: BereichTriggerReihenfolgeRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerReihenfolgeSetzenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_TRIGGER_REIHENFOLGE_SETZEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichTriggerReihenfolgeSetzenActions =
  | PostBereichTriggerReihenfolgeSetzenAction
  | PostBereichTriggerReihenfolgeSetzenErfolgreichAction
  | PostBereichTriggerReihenfolgeSetzenFehlerAction;
