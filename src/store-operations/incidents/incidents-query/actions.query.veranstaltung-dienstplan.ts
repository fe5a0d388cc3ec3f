// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the duty roster of one veranstaltung_id.
 * The request carries the id, and the success and failure actions return it together with their
 * payload. The optPayload passes through as context for the sender and has no fixed shape, being
 * typed unknown.
 */
export const GET_VERANSTALTUNG_DIENSTPLAN = '[IncidentsModul] GetVeranstaltungDienstplan laden';
export const GET_VERANSTALTUNG_DIENSTPLAN_AUSFUEHREN = '[IncidentsModul] GetVeranstaltungDienstplan ausführen';
export const GET_VERANSTALTUNG_DIENSTPLAN_ERFOLGREICH = '[IncidentsModul] GetVeranstaltungDienstplan laden erfolgreich';
export const GET_VERANSTALTUNG_DIENSTPLAN_FEHLER = '[IncidentsModul] GetVeranstaltungDienstplan Ladefehler';
export const GET_VERANSTALTUNG_DIENSTPLAN_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetVeranstaltungDienstplan nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungDienstplanAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same constructor as the request action; what separates the two at run time is the type string,
 * not the shape.
 */
export class GetVeranstaltungDienstplanAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The roster arrives as unknown, so its structure has to be checked or cast where it is read.
 * Storing it by veranstaltung_id keeps the rosters apart.
 */
export class GetVeranstaltungDienstplanErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungDienstplanFehlerAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Reports no RequestError, so code that shows error details must not expect a payload here.
 */
export class GetVeranstaltungDienstplanNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_DIENSTPLAN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungDienstplanActions =
  | GetVeranstaltungDienstplanAction
  | GetVeranstaltungDienstplanErfolgreichAction
  | GetVeranstaltungDienstplanFehlerAction;
