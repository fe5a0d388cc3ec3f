// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the incident counter of a single
 * veranstaltung_id. The request action names the id, and the success and failure actions repeat it
 * after their payload. The last argument, optPayload, travels with them as free context and
 * defaults to null. The union at the end is limited to request, success and failure.
 */
export const GET_INCIDENTS_VERANSTALTUNG_COUNTER = '[IncidentsModul] GetIncidentsVeranstaltungCounter laden';
export const GET_INCIDENTS_VERANSTALTUNG_COUNTER_AUSFUEHREN =
  '[IncidentsModul] GetIncidentsVeranstaltungCounter ausführen';
export const GET_INCIDENTS_VERANSTALTUNG_COUNTER_ERFOLGREICH =
  '[IncidentsModul] GetIncidentsVeranstaltungCounter laden erfolgreich';
export const GET_INCIDENTS_VERANSTALTUNG_COUNTER_FEHLER =
  '[IncidentsModul] GetIncidentsVeranstaltungCounter Ladefehler';
export const GET_INCIDENTS_VERANSTALTUNG_COUNTER_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsVeranstaltungCounter nicht ausgeführt (evtl. Offline)';

export class GetIncidentsVeranstaltungCounterAction {
  readonly type = GET_INCIDENTS_VERANSTALTUNG_COUNTER;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsVeranstaltungCounterAusfuehrenAction {
  readonly type = GET_INCIDENTS_VERANSTALTUNG_COUNTER_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The payload is typed unknown, so a reader has to check or cast it before using a field; the
 * compiler gives no help if the shape of the answer changes.
 */
export class GetIncidentsVeranstaltungCounterErfolgreichAction {
  readonly type = GET_INCIDENTS_VERANSTALTUNG_COUNTER_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is a RequestError, so narrowing the union to this type string gives typed access
 * that the success action does not offer.
 */
export class GetIncidentsVeranstaltungCounterFehlerAction {
  readonly type = GET_INCIDENTS_VERANSTALTUNG_COUNTER_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Takes optPayload as its sole argument; a veranstaltung_id passed here would compile, since the
 * parameter is unknown, and end up as optPayload.
 */
export class GetIncidentsVeranstaltungCounterNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_VERANSTALTUNG_COUNTER_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsVeranstaltungCounterActions =
  | GetIncidentsVeranstaltungCounterAction
  | GetIncidentsVeranstaltungCounterErfolgreichAction
  | GetIncidentsVeranstaltungCounterFehlerAction;
