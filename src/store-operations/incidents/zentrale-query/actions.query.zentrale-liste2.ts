// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsListResponse } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for loading an IncidentsListResponse for any number of Veranstaltungen. The
 * optional ids accompany the request from the load action to its success or error action, next to
 * the caller's optPayload. Unlike the query without the 2, it declares the type of its result, so
 * a reducer can read the payload without a cast.
 */
export const GET_ZENTRALE_LISTE2 = '[IncidentsModul] GetZentraleListe2 laden';
export const GET_ZENTRALE_LISTE2_AUSFUEHREN = '[IncidentsModul] GetZentraleListe2 ausführen';
export const GET_ZENTRALE_LISTE2_ERFOLGREICH = '[IncidentsModul] GetZentraleListe2 laden erfolgreich';
export const GET_ZENTRALE_LISTE2_FEHLER = '[IncidentsModul] GetZentraleListe2 Ladefehler';
export const GET_ZENTRALE_LISTE2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetZentraleListe2 nicht ausgeführt (evtl. Offline)';

export class GetZentraleListe2Action {
  readonly type = GET_ZENTRALE_LISTE2;

  /**
   * The id array is kept by reference, and readonly does not freeze it; changing it after dispatch
   * would also change this action.
   */
  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListe2AusfuehrenAction {
  readonly type = GET_ZENTRALE_LISTE2_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListe2ErfolgreichAction {
  readonly type = GET_ZENTRALE_LISTE2_ERFOLGREICH;

  constructor(
    readonly payload: IncidentsListResponse,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListe2FehlerAction {
  readonly type = GET_ZENTRALE_LISTE2_FEHLER;

  /**
   * undefined, null and [] remain distinguishable here, so compare ids by content and treat the
   * missing forms deliberately.
   */
  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetZentraleListe2NichtAusgefuehrtAction {
  readonly type = GET_ZENTRALE_LISTE2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetZentraleListe2Actions =
  GetZentraleListe2Action | GetZentraleListe2ErfolgreichAction | GetZentraleListe2FehlerAction;
