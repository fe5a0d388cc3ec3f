// Generated from api/qschecks.yaml by "npm run generate".

import type { VeranstaltungUebersicht, VeranstaltungUebersichtRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * The five texts follow one pattern, ending in laden, ausführen, laden erfolgreich, Ladefehler or
 * nicht ausgeführt. Changing one also changes what exact-match listeners and action logs see.
 */
export const GET_VERANSTALTUNG_UEBERSICHT = '[QschecksModul] GetVeranstaltungUebersicht laden';
export const GET_VERANSTALTUNG_UEBERSICHT_AUSFUEHREN = '[QschecksModul] GetVeranstaltungUebersicht ausführen';
export const GET_VERANSTALTUNG_UEBERSICHT_ERFOLGREICH = '[QschecksModul] GetVeranstaltungUebersicht laden erfolgreich';
export const GET_VERANSTALTUNG_UEBERSICHT_FEHLER = '[QschecksModul] GetVeranstaltungUebersicht Ladefehler';
export const GET_VERANSTALTUNG_UEBERSICHT_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetVeranstaltungUebersicht nicht ausgeführt (evtl. Offline)';

/**
 * One request object describes the event overview wanted; keep it unchanged after dispatch, since
 * the later actions may refer to the same object.
 */
export class GetVeranstaltungUebersichtAction {
  readonly type = GET_VERANSTALTUNG_UEBERSICHT;

  constructor(
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not covered by the reducer union. Handling it in a reducer means widening that type first.
 */
export class GetVeranstaltungUebersichtAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_UEBERSICHT_AUSFUEHREN;

  constructor(
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Pairs the typed overview with the request that led to it, so a reducer can compare the request
 * with the current selection before storing the result.
 */
export class GetVeranstaltungUebersichtErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_UEBERSICHT_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungUebersicht,
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Narrowing on type turns payload from VeranstaltungUebersicht into RequestError; reading it
 * earlier gives only the union of both.
 */
export class GetVeranstaltungUebersichtFehlerAction {
  readonly type = GET_VERANSTALTUNG_UEBERSICHT_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltungUebersichtRequest: VeranstaltungUebersichtRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Separate from the failure action, so a run that never took place need not be shown as a request
 * error.
 */
export class GetVeranstaltungUebersichtNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_UEBERSICHT_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungUebersichtActions =
  | GetVeranstaltungUebersichtAction
  | GetVeranstaltungUebersichtErfolgreichAction
  | GetVeranstaltungUebersichtFehlerAction;
