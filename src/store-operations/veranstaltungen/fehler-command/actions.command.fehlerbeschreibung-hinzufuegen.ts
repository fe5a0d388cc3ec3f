// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FehlerbeschreibungHinzufuegenRequest } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

export const POST_FEHLERBESCHREIBUNG_HINZUFUEGEN = '[VeranstaltungenModul] PostFehlerbeschreibungHinzufuegen laden';
export const POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_AUSFUEHREN =
  '[VeranstaltungenModul] PostFehlerbeschreibungHinzufuegen ausführen';
export const POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_ERFOLGREICH =
  '[VeranstaltungenModul] PostFehlerbeschreibungHinzufuegen laden erfolgreich';
export const POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_FEHLER =
  '[VeranstaltungenModul] PostFehlerbeschreibungHinzufuegen Ladefehler';
export const POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] PostFehlerbeschreibungHinzufuegen nicht ausgeführt (evtl. Offline)';

export class PostFehlerbeschreibungHinzufuegenAction {
  readonly type = POST_FEHLERBESCHREIBUNG_HINZUFUEGEN;

  constructor(
    readonly fehlerbeschreibungHinzufuegenRequest: FehlerbeschreibungHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbeschreibungHinzufuegenAusfuehrenAction {
  readonly type = POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_AUSFUEHREN;

  constructor(
    readonly fehlerbeschreibungHinzufuegenRequest: FehlerbeschreibungHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbeschreibungHinzufuegenErfolgreichAction {
  readonly type = POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly fehlerbeschreibungHinzufuegenRequest: FehlerbeschreibungHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbeschreibungHinzufuegenFehlerAction {
  readonly type = POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly fehlerbeschreibungHinzufuegenRequest: FehlerbeschreibungHinzufuegenRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class PostFehlerbeschreibungHinzufuegenNichtAusgefuehrtAction {
  readonly type = POST_FEHLERBESCHREIBUNG_HINZUFUEGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostFehlerbeschreibungHinzufuegenActions =
  | PostFehlerbeschreibungHinzufuegenAction
  | PostFehlerbeschreibungHinzufuegenErfolgreichAction
  | PostFehlerbeschreibungHinzufuegenFehlerAction;
