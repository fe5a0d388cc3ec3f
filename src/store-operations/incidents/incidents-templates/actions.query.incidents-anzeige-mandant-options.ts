// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsAnzeigeMandantOptions } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Carries the lifecycle of one query for IncidentsAnzeigeMandantOptions through the store. The
 * load action holds no query parameters, only an optional value of the caller's own, which the
 * matching effect passes on unchanged to the success or error action. Reducers tell the actions
 * apart by their type string, which therefore has to differ between the classes. Success brings
 * the options as one object, failure a RequestError.
 */
export const GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS = '[IncidentsModul] GetIncidentsAnzeigeMandantOptions laden';
export const GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_AUSFUEHREN =
  '[IncidentsModul] GetIncidentsAnzeigeMandantOptions ausführen';
/**
 * This text begins with the whole load text and adds "erfolgreich", so types must be compared for
 * equality; a prefix test for the load type would match success as well.
 */
export const GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_ERFOLGREICH =
  '[IncidentsModul] GetIncidentsAnzeigeMandantOptions laden erfolgreich';
export const GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_FEHLER =
  '[IncidentsModul] GetIncidentsAnzeigeMandantOptions Ladefehler';
export const GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsAnzeigeMandantOptions nicht ausgeführt (evtl. Offline)';

export class GetIncidentsAnzeigeMandantOptionsAction {
  readonly type = GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsAnzeigeMandantOptionsAusfuehrenAction {
  readonly type = GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetIncidentsAnzeigeMandantOptionsErfolgreichAction {
  readonly type = GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_ERFOLGREICH;

  constructor(
    readonly payload: IncidentsAnzeigeMandantOptions,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsAnzeigeMandantOptionsFehlerAction {
  readonly type = GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no payload, so a handler learns from it only that the request did not run, plus whatever
 * optPayload holds.
 */
export class GetIncidentsAnzeigeMandantOptionsNichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_ANZEIGE_MANDANT_OPTIONS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsAnzeigeMandantOptionsActions =
  | GetIncidentsAnzeigeMandantOptionsAction
  | GetIncidentsAnzeigeMandantOptionsErfolgreichAction
  | GetIncidentsAnzeigeMandantOptionsFehlerAction;
