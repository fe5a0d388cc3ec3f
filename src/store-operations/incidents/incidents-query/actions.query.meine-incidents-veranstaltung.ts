// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the user's own incidents within one
 * veranstaltung_id. The request action is answered by a success action with the result or a
 * failure action with a RequestError. Both keep the id and the optPayload, so the answer can be
 * understood without looking up the request.
 */
export const GET_MEINE_INCIDENTS_VERANSTALTUNG = '[IncidentsModul] GetMeineIncidentsVeranstaltung laden';
export const GET_MEINE_INCIDENTS_VERANSTALTUNG_AUSFUEHREN = '[IncidentsModul] GetMeineIncidentsVeranstaltung ausführen';
export const GET_MEINE_INCIDENTS_VERANSTALTUNG_ERFOLGREICH =
  '[IncidentsModul] GetMeineIncidentsVeranstaltung laden erfolgreich';
export const GET_MEINE_INCIDENTS_VERANSTALTUNG_FEHLER = '[IncidentsModul] GetMeineIncidentsVeranstaltung Ladefehler';
export const GET_MEINE_INCIDENTS_VERANSTALTUNG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetMeineIncidentsVeranstaltung nicht ausgeführt (evtl. Offline)';

export class GetMeineIncidentsVeranstaltungAction {
  readonly type = GET_MEINE_INCIDENTS_VERANSTALTUNG;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same fields as the request action but its own type string, and is not in the union
 * below, so a reducer typed with that union cannot switch on it.
 */
export class GetMeineIncidentsVeranstaltungAusfuehrenAction {
  readonly type = GET_MEINE_INCIDENTS_VERANSTALTUNG_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload is unknown because no response type is declared for this query; narrow it before reading
 * from it. The id comes second, after payload.
 */
export class GetMeineIncidentsVeranstaltungErfolgreichAction {
  readonly type = GET_MEINE_INCIDENTS_VERANSTALTUNG_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetMeineIncidentsVeranstaltungFehlerAction {
  readonly type = GET_MEINE_INCIDENTS_VERANSTALTUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries neither an error nor the veranstaltung_id, so it cannot be handled like the failure
 * action.
 */
export class GetMeineIncidentsVeranstaltungNichtAusgefuehrtAction {
  readonly type = GET_MEINE_INCIDENTS_VERANSTALTUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetMeineIncidentsVeranstaltungActions =
  | GetMeineIncidentsVeranstaltungAction
  | GetMeineIncidentsVeranstaltungErfolgreichAction
  | GetMeineIncidentsVeranstaltungFehlerAction;
