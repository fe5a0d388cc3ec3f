// Generated from api/incidents.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions of one store query, told apart by the string in `type`. The load action
 * starts the query, and a success or failure action ends it, repeating veranstaltung_id and
 * optPayload beside the outcome. The union at the end leaves out the Ausfuehren and
 * NichtAusgefuehrt actions, so a reducer typed with it cannot narrow to those two.
 */
export const GET_ZENTRALE_PINNWAND2 = '[IncidentsModul] GetZentralePinnwand2 laden';
export const GET_ZENTRALE_PINNWAND2_AUSFUEHREN = '[IncidentsModul] GetZentralePinnwand2 ausführen';
export const GET_ZENTRALE_PINNWAND2_ERFOLGREICH = '[IncidentsModul] GetZentralePinnwand2 laden erfolgreich';
export const GET_ZENTRALE_PINNWAND2_FEHLER = '[IncidentsModul] GetZentralePinnwand2 Ladefehler';
export const GET_ZENTRALE_PINNWAND2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetZentralePinnwand2 nicht ausgeführt (evtl. Offline)';

export class GetZentralePinnwand2Action {
  readonly type = GET_ZENTRALE_PINNWAND2;

  /**
   * To give optPayload without any ids, pass null or undefined as the first argument.
   */
  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwand2AusfuehrenAction {
  readonly type = GET_ZENTRALE_PINNWAND2_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwand2ErfolgreichAction {
  readonly type = GET_ZENTRALE_PINNWAND2_ERFOLGREICH;

  /**
   * The payload is unknown, so a reader has to narrow or cast it before using its fields.
   */
  constructor(
    readonly payload: unknown,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwand2FehlerAction {
  readonly type = GET_ZENTRALE_PINNWAND2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentralePinnwand2NichtAusgefuehrtAction {
  readonly type = GET_ZENTRALE_PINNWAND2_NICHT_AUSGEFUEHRT;

  /**
   * Takes no veranstaltung_id, so a handler can link it to a request only through optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetZentralePinnwand2Actions =
  GetZentralePinnwand2Action | GetZentralePinnwand2ErfolgreichAction | GetZentralePinnwand2FehlerAction;
