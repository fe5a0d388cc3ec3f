// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { FehlerBeschreibung } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Contains the actions for querying the FehlerBeschreibung of a task. Two meanings of "Fehler"
 * meet here: in the shared prefix it belongs to the data being queried, while as a final suffix it
 * marks a failed request. GET_AUFGABE_FEHLER_BESCHREIBUNG is thus the start, and only the constant
 * ending in _FEHLER reports an error.
 */
export const GET_AUFGABE_FEHLER_BESCHREIBUNG = '[VeranstaltungenModul] GetAufgabeFehlerBeschreibung laden';
export const GET_AUFGABE_FEHLER_BESCHREIBUNG_AUSFUEHREN =
  '[VeranstaltungenModul] GetAufgabeFehlerBeschreibung ausführen';
export const GET_AUFGABE_FEHLER_BESCHREIBUNG_ERFOLGREICH =
  '[VeranstaltungenModul] GetAufgabeFehlerBeschreibung laden erfolgreich';
export const GET_AUFGABE_FEHLER_BESCHREIBUNG_FEHLER = '[VeranstaltungenModul] GetAufgabeFehlerBeschreibung Ladefehler';
export const GET_AUFGABE_FEHLER_BESCHREIBUNG_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetAufgabeFehlerBeschreibung nicht ausgeführt (evtl. Offline)';

export class GetAufgabeFehlerBeschreibungAction {
  readonly type = GET_AUFGABE_FEHLER_BESCHREIBUNG;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetAufgabeFehlerBeschreibungAusfuehrenAction {
  readonly type = GET_AUFGABE_FEHLER_BESCHREIBUNG_AUSFUEHREN;

  constructor(
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * A normal result, despite "Fehler" in its name: payload is the description that was asked for.
 */
export class GetAufgabeFehlerBeschreibungErfolgreichAction {
  readonly type = GET_AUFGABE_FEHLER_BESCHREIBUNG_ERFOLGREICH;

  constructor(
    readonly payload: FehlerBeschreibung,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Signals that the query itself failed; payload is the RequestError, not a FehlerBeschreibung.
 */
export class GetAufgabeFehlerBeschreibungFehlerAction {
  readonly type = GET_AUFGABE_FEHLER_BESCHREIBUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no aufgabe_id, so the caller must supply any needed context through optPayload.
 */
export class GetAufgabeFehlerBeschreibungNichtAusgefuehrtAction {
  readonly type = GET_AUFGABE_FEHLER_BESCHREIBUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetAufgabeFehlerBeschreibungActions =
  | GetAufgabeFehlerBeschreibungAction
  | GetAufgabeFehlerBeschreibungErfolgreichAction
  | GetAufgabeFehlerBeschreibungFehlerAction;
