// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichRolleRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_ROLLE_HINZUFUEGEN = '[DisplaysteuerungModul] PostBereichRolleHinzufuegen laden';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegen ausführen';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegen laden erfolgreich';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_FEHLER = '[DisplaysteuerungModul] PostBereichRolleHinzufuegen Ladefehler';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostBereichRolleHinzufuegenAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN;

  constructor(
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenAusfuehrenAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenErfolgreichAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenFehlerAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichRolleRequest: BereichRolleRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichRolleHinzufuegenActions =
  | PostBereichRolleHinzufuegenAction
  | PostBereichRolleHinzufuegenErfolgreichAction
  | PostBereichRolleHinzufuegenFehlerAction;
