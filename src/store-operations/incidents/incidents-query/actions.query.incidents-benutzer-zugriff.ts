// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentManagementBenutzerZugriff } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the incident access data of a user. The
 * query takes no arguments, so the request action carries nothing but optPayload. The matching
 * effect turns it into a success action holding IncidentManagementBenutzerZugriff or a failure
 * action holding RequestError, and passes optPayload on unchanged.
 */
export const GET_INCIDENTS_BENUTZER_ZUGRIFF = '[IncidentsModul] GetIncidentsBenutzerZugriff laden';
export const GET_INCIDENTS_BENUTZER_ZUGRIFF_AUSFUEHREN = '[IncidentsModul] GetIncidentsBenutzerZugriff ausführen';
export const GET_INCIDENTS_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[IncidentsModul] GetIncidentsBenutzerZugriff laden erfolgreich';
export const GET_INCIDENTS_BENUTZER_ZUGRIFF_FEHLER = '[IncidentsModul] GetIncidentsBenutzerZugriff Ladefehler';
export const GET_INCIDENTS_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsBenutzerZugriff nicht ausgeführt (evtl. Offline)';

/**
 * With no query argument to tell two requests apart, optPayload is the one field by which a caller
 * can recognise the answer to its own request.
 */
export class GetIncidentsBenutzerZugriffAction {
  readonly type = GET_INCIDENTS_BENUTZER_ZUGRIFF;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsBenutzerZugriffAusfuehrenAction {
  readonly type = GET_INCIDENTS_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsBenutzerZugriffErfolgreichAction {
  readonly type = GET_INCIDENTS_BENUTZER_ZUGRIFF_ERFOLGREICH;

  constructor(
    readonly payload: IncidentManagementBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Uses the same field name, payload, as the success action but with a different type, so check
 * type first; the literal type strings let the compiler narrow the union.
 */
export class GetIncidentsBenutzerZugriffFehlerAction {
  readonly type = GET_INCIDENTS_BENUTZER_ZUGRIFF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsBenutzerZugriffActions =
  | GetIncidentsBenutzerZugriffAction
  | GetIncidentsBenutzerZugriffErfolgreichAction
  | GetIncidentsBenutzerZugriffFehlerAction;
