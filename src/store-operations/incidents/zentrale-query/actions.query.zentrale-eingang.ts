// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the Zentrale-Eingang of one Veranstaltung. The load action needs
 * a veranstaltung_id, and the success and error actions have a place for it too, so a reducer can
 * file the outcome under the right Veranstaltung even if several loads overlap. The union holds
 * these three and is narrowed by type.
 */
export const GET_ZENTRALE_EINGANG = '[IncidentsModul] GetZentraleEingang laden';
export const GET_ZENTRALE_EINGANG_AUSFUEHREN = '[IncidentsModul] GetZentraleEingang ausführen';
export const GET_ZENTRALE_EINGANG_ERFOLGREICH = '[IncidentsModul] GetZentraleEingang laden erfolgreich';
export const GET_ZENTRALE_EINGANG_FEHLER = '[IncidentsModul] GetZentraleEingang Ladefehler';
export const GET_ZENTRALE_EINGANG_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetZentraleEingang nicht ausgeführt (evtl. Offline)';

export class GetZentraleEingangAction {
  readonly type = GET_ZENTRALE_EINGANG;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingangAusfuehrenAction {
  readonly type = GET_ZENTRALE_EINGANG_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingangErfolgreichAction {
  readonly type = GET_ZENTRALE_EINGANG_ERFOLGREICH;

  /**
   * The response has no declared type, so payload must be narrowed before use. The id stands
   * between payload and optPayload.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingangFehlerAction {
  readonly type = GET_ZENTRALE_EINGANG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleEingangNichtAusgefuehrtAction {
  readonly type = GET_ZENTRALE_EINGANG_NICHT_AUSGEFUEHRT;

  /**
   * Takes optPayload first and has no veranstaltung_id; an id passed here would compile and end up
   * in optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetZentraleEingangActions =
  GetZentraleEingangAction | GetZentraleEingangErfolgreichAction | GetZentraleEingangFehlerAction;
