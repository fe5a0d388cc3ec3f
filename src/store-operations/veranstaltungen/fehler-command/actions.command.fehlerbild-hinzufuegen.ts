// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { AufgabeBildRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_FEHLERBILD_HINZUFUEGEN = '[VeranstaltungenModul] PostFehlerbildHinzufuegen laden';
export const POST_FEHLERBILD_HINZUFUEGEN_AUSFUEHREN = '[VeranstaltungenModul] PostFehlerbildHinzufuegen ausführen';
export const POST_FEHLERBILD_HINZUFUEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFehlerbildHinzufuegen laden erfolgreich';
export const POST_FEHLERBILD_HINZUFUEGEN_FEHLER = '[VeranstaltungenModul] PostFehlerbildHinzufuegen Ladefehler';
export const POST_FEHLERBILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFehlerbildHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostFehlerbildHinzufuegenAction {
  readonly type = POST_FEHLERBILD_HINZUFUEGEN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildHinzufuegenAusfuehrenAction {
  readonly type = POST_FEHLERBILD_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildHinzufuegenErfolgreichAction {
  readonly type = POST_FEHLERBILD_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildHinzufuegenFehlerAction {
  readonly type = POST_FEHLERBILD_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabeBildRequest: AufgabeBildRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbildHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_FEHLERBILD_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFehlerbildHinzufuegenActions =
  PostFehlerbildHinzufuegenAction | PostFehlerbildHinzufuegenErfolgreichAction | PostFehlerbildHinzufuegenFehlerAction;
