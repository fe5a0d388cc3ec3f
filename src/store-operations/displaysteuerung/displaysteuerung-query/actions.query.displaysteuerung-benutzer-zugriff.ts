// Generated from api/displaysteuerung.yaml by "npm run generate".

import type { DisplaysteuerungBenutzerZugriff } from 'clients/displaysteuerung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the Benutzerzugriff data, a query that takes no user id or
 * other parameter. The plain action triggers the matching effect, which replies with the loaded
 * object or a RequestError. The strings are what the store matches on at runtime, so each must
 * stay distinct from every other action type in the application.
 */
export const GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF = '[DisplaysteuerungModul] GetDisplaysteuerungBenutzerZugriff laden';
export const GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_AUSFUEHREN =
  '[DisplaysteuerungModul] GetDisplaysteuerungBenutzerZugriff ausführen';
export const GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[DisplaysteuerungModul] GetDisplaysteuerungBenutzerZugriff laden erfolgreich';
export const GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_FEHLER =
  '[DisplaysteuerungModul] GetDisplaysteuerungBenutzerZugriff Ladefehler';
export const GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[DisplaysteuerungModul] GetDisplaysteuerungBenutzerZugriff nicht ausgeführt (evtl. Offline)';

export class GetDisplaysteuerungBenutzerZugriffAction {
  readonly type = GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Has the same shape as the start action and differs in type alone; the effect for this operation
 * listens to the start action, not to this one.
 */
export class GetDisplaysteuerungBenutzerZugriffAusfuehrenAction {
  readonly type = GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetDisplaysteuerungBenutzerZugriffErfolgreichAction {
  readonly type = GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_ERFOLGREICH;

  /**
   * The result comes first and optPayload last, the order in which the effect passes them.
   */
  constructor(
    readonly payload: DisplaysteuerungBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetDisplaysteuerungBenutzerZugriffFehlerAction {
  readonly type = GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Like the Ausfuehren action, it is left out of the union below, which covers just start, success
 * and failure.
 */
export class GetDisplaysteuerungBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_DISPLAYSTEUERUNG_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetDisplaysteuerungBenutzerZugriffActions =
  | GetDisplaysteuerungBenutzerZugriffAction
  | GetDisplaysteuerungBenutzerZugriffErfolgreichAction
  | GetDisplaysteuerungBenutzerZugriffFehlerAction;
