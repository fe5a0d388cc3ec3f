// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { BenutzerNutzungsBedingungen } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Action types and action classes for loading BenutzerNutzungsBedingungen, a query that takes no
 * parameters. The trigger action starts it, and the outcome comes back as a success action with
 * the typed data or a failure action with a RequestError. The exported union joins these three;
 * the Ausfuehren and NichtAusgefuehrt actions are separate from it.
 */
export const GET_BENUTZER_NUTZUNGSBEDINGUNGEN = '[BenutzerverwaltungModul] GetBenutzerNutzungsbedingungen laden';
export const GET_BENUTZER_NUTZUNGSBEDINGUNGEN_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetBenutzerNutzungsbedingungen ausführen';
export const GET_BENUTZER_NUTZUNGSBEDINGUNGEN_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetBenutzerNutzungsbedingungen laden erfolgreich';
export const GET_BENUTZER_NUTZUNGSBEDINGUNGEN_FEHLER =
  '[BenutzerverwaltungModul] GetBenutzerNutzungsbedingungen Ladefehler';
export const GET_BENUTZER_NUTZUNGSBEDINGUNGEN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetBenutzerNutzungsbedingungen nicht ausgeführt (evtl. Offline)';

/**
 * With no parameter to tell two loads apart, optPayload is the one field in which a dispatcher can
 * mark its own.
 */
export class GetBenutzerNutzungsbedingungenAction {
  readonly type = GET_BENUTZER_NUTZUNGSBEDINGUNGEN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetBenutzerNutzungsbedingungenAusfuehrenAction {
  readonly type = GET_BENUTZER_NUTZUNGSBEDINGUNGEN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * In the union, payload is missing on the trigger action, so TypeScript allows access to it once
 * type has been checked.
 */
export class GetBenutzerNutzungsbedingungenErfolgreichAction {
  readonly type = GET_BENUTZER_NUTZUNGSBEDINGUNGEN_ERFOLGREICH;

  constructor(
    readonly payload: BenutzerNutzungsBedingungen,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerNutzungsbedingungenFehlerAction {
  readonly type = GET_BENUTZER_NUTZUNGSBEDINGUNGEN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetBenutzerNutzungsbedingungenNichtAusgefuehrtAction {
  readonly type = GET_BENUTZER_NUTZUNGSBEDINGUNGEN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetBenutzerNutzungsbedingungenActions =
  | GetBenutzerNutzungsbedingungenAction
  | GetBenutzerNutzungsbedingungenErfolgreichAction
  | GetBenutzerNutzungsbedingungenFehlerAction;
