// Generated from api/incidents.yaml by "npm run generate".

import type { IncidentsCounter } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading an IncidentsCounter, optionally for a
 * list of veranstaltung_id values. The request, success and failure actions share the same
 * optional list and optPayload, and the last two put their payload in front. The union for
 * reducers is made of these three.
 */
export const GET_INCIDENTS_COUNTER2 = '[IncidentsModul] GetIncidentsCounter2 laden';
export const GET_INCIDENTS_COUNTER2_AUSFUEHREN = '[IncidentsModul] GetIncidentsCounter2 ausführen';
export const GET_INCIDENTS_COUNTER2_ERFOLGREICH = '[IncidentsModul] GetIncidentsCounter2 laden erfolgreich';
export const GET_INCIDENTS_COUNTER2_FEHLER = '[IncidentsModul] GetIncidentsCounter2 Ladefehler';
export const GET_INCIDENTS_COUNTER2_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetIncidentsCounter2 nicht ausgeführt (evtl. Offline)';

/**
 * The list may be left out, null or an array, and is stored as given. To set optPayload without a
 * list, fill the first place: new GetIncidentsCounter2Action(undefined, info).
 */
export class GetIncidentsCounter2Action {
  readonly type = GET_INCIDENTS_COUNTER2;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsCounter2AusfuehrenAction {
  readonly type = GET_INCIDENTS_COUNTER2_AUSFUEHREN;

  constructor(
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the requested list, so a reducer can tell a counter for ['a', 'b'] from one requested
 * without a list.
 */
export class GetIncidentsCounter2ErfolgreichAction {
  readonly type = GET_INCIDENTS_COUNTER2_ERFOLGREICH;

  constructor(
    readonly payload: IncidentsCounter,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetIncidentsCounter2FehlerAction {
  readonly type = GET_INCIDENTS_COUNTER2_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly veranstaltung_id?: string[] | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Drops veranstaltung_id, so its first argument is optPayload, unlike in the other classes here.
 */
export class GetIncidentsCounter2NichtAusgefuehrtAction {
  readonly type = GET_INCIDENTS_COUNTER2_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetIncidentsCounter2Actions =
  GetIncidentsCounter2Action | GetIncidentsCounter2ErfolgreichAction | GetIncidentsCounter2FehlerAction;
