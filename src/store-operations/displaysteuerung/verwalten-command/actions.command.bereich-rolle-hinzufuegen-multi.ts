// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { BereichRolleMultiRequest } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

export const POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI = '[DisplaysteuerungModul] PostBereichRolleHinzufuegenMulti laden';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_AUSFUEHREN =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegenMulti ausführen';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_ERFOLGREICH =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegenMulti laden erfolgreich';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_FEHLER =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegenMulti Ladefehler';
export const POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] PostBereichRolleHinzufuegenMulti nicht ausgeführt (evtl. Offline)';

export class PostBereichRolleHinzufuegenMultiAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI;

  constructor(
    readonly bereichRolleMultiRequest: BereichRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenMultiAusfuehrenAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_AUSFUEHREN;

  constructor(
    readonly bereichRolleMultiRequest: BereichRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenMultiErfolgreichAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly bereichRolleMultiRequest: BereichRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenMultiFehlerAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly bereichRolleMultiRequest: BereichRolleMultiRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostBereichRolleHinzufuegenMultiNichtAusgefuehrtAction {
  readonly type = POST_BEREICH_ROLLE_HINZUFUEGEN_MULTI_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostBereichRolleHinzufuegenMultiActions =
  | PostBereichRolleHinzufuegenMultiAction
  | PostBereichRolleHinzufuegenMultiErfolgreichAction
  | PostBereichRolleHinzufuegenMultiFehlerAction;
