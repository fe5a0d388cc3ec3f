// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading the Zentrale-Pinnwand of one Veranstaltung. The load action
 * names the Veranstaltung by a required id, and the success and error actions ask for the same id,
 * so an outcome can be assigned without looking up the request. The exported union contains the
 * start and both outcomes.
 */
export const GET_ZENTRALE_PINNWAND = '[IncidentsModul] GetZentralePinnwand laden';
export const GET_ZENTRALE_PINNWAND_AUSFUEHREN = '[IncidentsModul] GetZentralePinnwand ausführen';
export const GET_ZENTRALE_PINNWAND_ERFOLGREICH = '[IncidentsModul] GetZentralePinnwand laden erfolgreich';
export const GET_ZENTRALE_PINNWAND_FEHLER = '[IncidentsModul] GetZentralePinnwand Ladefehler';
export const GET_ZENTRALE_PINNWAND_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetZentralePinnwand nicht ausgeführt (evtl. Offline)';

export class GetZentralePinnwandAction {
  readonly type = GET_ZENTRALE_PINNWAND;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwandAusfuehrenAction {
  readonly type = GET_ZENTRALE_PINNWAND_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwandErfolgreichAction {
  readonly type = GET_ZENTRALE_PINNWAND_ERFOLGREICH;

  /**
   * Declared as unknown, the Pinnwand data has to be narrowed by whoever stores it; only the id
   * and the type can be relied on at compile time.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwandFehlerAction {
  readonly type = GET_ZENTRALE_PINNWAND_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwandNichtAusgefuehrtAction {
  readonly type = GET_ZENTRALE_PINNWAND_NICHT_AUSGEFUEHRT;

  /**
   * Without a veranstaltung_id of its own, this action can identify the request only through
   * optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetZentralePinnwandActions =
  GetZentralePinnwandAction | GetZentralePinnwandErfolgreichAction | GetZentralePinnwandFehlerAction;
