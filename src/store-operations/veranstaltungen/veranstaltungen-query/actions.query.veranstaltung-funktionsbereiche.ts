// Generated from api/veranstaltungen.yaml by "npm run generate".

import type { Funktionsbereich } from 'clients/veranstaltungen';
import type { RequestError } from 'vrek/store';

/**
 * Declares the actions that report the loading of the Funktionsbereiche of one Veranstaltung. A
 * start action names the Veranstaltung, and the outcome comes back either as a list or as a
 * RequestError, again with that id. Reducers see these three through the union at the end, while
 * the AUSFUEHREN and NICHT_AUSGEFUEHRT actions are left out of it.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE = '[VeranstaltungenModul] GetVeranstaltungFunktionsbereiche laden';
/**
 * NgRx matches actions by this text and not by class, so it has to differ from the text of the
 * start action; with equal strings, a listener for one would react to both.
 */
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_AUSFUEHREN =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereiche ausführen';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ERFOLGREICH =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereiche laden erfolgreich';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_FEHLER =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereiche Ladefehler';
export const GET_VERANSTALTUNG_FUNKTIONSBEREICHE_NICHT_AUSGEFUEHRT =
  '[VeranstaltungenModul] GetVeranstaltungFunktionsbereiche nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungFunktionsbereicheAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is a flat Funktionsbereich list, unlike the checklist operation, whose entries are
 * PhasenVeranstaltungFunktionsbereiche.
 */
export class GetVeranstaltungFunktionsbereicheErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_ERFOLGREICH;

  constructor(
    readonly payload: Funktionsbereich[],
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The error takes the payload place, so type must be checked before payload is read as a list.
 */
export class GetVeranstaltungFunktionsbereicheFehlerAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungFunktionsbereicheNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_FUNKTIONSBEREICHE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungFunktionsbereicheActions =
  | GetVeranstaltungFunktionsbereicheAction
  | GetVeranstaltungFunktionsbereicheErfolgreichAction
  | GetVeranstaltungFunktionsbereicheFehlerAction;
