// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichTriggerDatenRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_TRIGGER_HINZUFUEGEN = '[DisplaysteuerungModul] PostBereichTriggerHinzufuegen laden';
export const POST_BEREICH_TRIGGER_HINZUFUEGEN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichTriggerHinzufuegen ausführen';
export const POST_BEREICH_TRIGGER_HINZUFUEGEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichTriggerHinzufuegen laden erfolgreich';
export const POST_BEREICH_TRIGGER_HINZUFUEGEN_FEHLER =
  '[DisplaysteuerungModul] PostBereichTriggerHinzufuegen Ladefehler';
export const POST_BEREICH_TRIGGER_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichTriggerHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostBereichTriggerHinzufuegenAction {
  readonly type = POST_BEREICH_TRIGGER_HINZUFUEGEN;

  constructor(
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerHinzufuegenAusfuehrenAction {
  readonly type = POST_BEREICH_TRIGGER_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerHinzufuegenErfolgreichAction {
  readonly type = POST_BEREICH_TRIGGER_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerHinzufuegenFehlerAction {
  readonly type = POST_BEREICH_TRIGGER_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichTriggerDatenRequest: BereichTriggerDatenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichTriggerHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_TRIGGER_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichTriggerHinzufuegenActions =
  | PostBereichTriggerHinzufuegenAction
  | PostBereichTriggerHinzufuegenErfolgreichAction
  | PostBereichTriggerHinzufuegenFehlerAction;
