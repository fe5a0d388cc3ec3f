// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * This name and its Excel counterpart differ only in the last word before the stage. The two
 * queries take the same ids but have different success actions, so the constants must not be
 * exchanged.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin laden';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdmin nicht ausgeführt (evtl. Offline)';

/**
 * Narrows the query to one Funktionsbereich within one event, so both ids are required. They are
 * plain strings in a fixed order, event first, and the compiler does not notice a swap.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes exactly the arguments of the load action, yet its own type literal makes it a different
 * type to the compiler. The union below leaves it out, so it passes reducers typed with that union
 * by.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The result is stored for the pair of veranstaltung_id and funktionsbereich_id. A reducer that
 * used the event id alone as its key would let the answer for a second area replace the first.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Both ids follow the error, so a failure can be limited to the one area asked for while data of
 * other areas in the same event stays in place.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Neither id is kept, so a handler that has to reset something for one area must receive that
 * information through optPayload.
 */
export class GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICH_AUFGABEN_BENUTZER_BERECHTIGUNGEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminActions =
  | GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminAction
  | GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminErfolgreichAction
  | GetVeranstaltungFunktionsbereichAufgabenBenutzerBerechtigungenAdminFehlerAction;
