// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerverwaltungBenutzerZugriff } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for loading BenutzerverwaltungBenutzerZugriff, a query that
 * takes no parameters. The trigger action carries optPayload alone; the success action adds the
 * typed access data and the failure action a RequestError. The exported union lists these three,
 * so a reducer typed with it does not know the Ausfuehren and NichtAusgefuehrt actions.
 */
export const GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF =
  '[BenutzerverwaltungModul] GetBenutzerverwaltungBenutzerZugriff laden';
export const GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetBenutzerverwaltungBenutzerZugriff ausführen';
export const GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetBenutzerverwaltungBenutzerZugriff laden erfolgreich';
export const GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_FEHLER =
  '[BenutzerverwaltungModul] GetBenutzerverwaltungBenutzerZugriff Ladefehler';
export const GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerverwaltungBenutzerZugriff nicht ausgeführt (evtl. Offline)';

export class GetBenutzerverwaltungBenutzerZugriffAction {
  readonly type = GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerverwaltungBenutzerZugriffAusfuehrenAction {
  readonly type = GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * payload precedes optPayload and has no default, so a success action cannot be created without
 * access data.
 */
export class GetBenutzerverwaltungBenutzerZugriffErfolgreichAction {
  readonly type = GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_ERFOLGREICH;

  constructor(
    readonly payload: BenutzerverwaltungBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no access data, so whether previously loaded data stays valid after a failure is for the
 * reducer to decide.
 */
export class GetBenutzerverwaltungBenutzerZugriffFehlerAction {
  readonly type = GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The type string is distinct from the failure type, so code that waits for an outcome has to look
 * for this one separately.
 */
export class GetBenutzerverwaltungBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_BENUTZERVERWALTUNG_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerverwaltungBenutzerZugriffActions =
  | GetBenutzerverwaltungBenutzerZugriffAction
  | GetBenutzerverwaltungBenutzerZugriffErfolgreichAction
  | GetBenutzerverwaltungBenutzerZugriffFehlerAction;
