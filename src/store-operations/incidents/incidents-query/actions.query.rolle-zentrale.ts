// Generated from api/incidents.yaml by "npm run generate".

import type { RolleZentrale } from 'clients/incidents';
import type { RequestError } from 'vrek/store';

/**
 * Defines the type strings and action classes for loading the RolleZentrale of one role. A request
 * action with rolle_id leads to a success action with the data or a failure action with a
 * RequestError. The union at the end brings these three together for reducers, which narrow on
 * type.
 */
export const GET_ROLLE_ZENTRALE = '[IncidentsModul] GetRolleZentrale laden';
export const GET_ROLLE_ZENTRALE_AUSFUEHREN = '[IncidentsModul] GetRolleZentrale ausführen';
export const GET_ROLLE_ZENTRALE_ERFOLGREICH = '[IncidentsModul] GetRolleZentrale laden erfolgreich';
export const GET_ROLLE_ZENTRALE_FEHLER = '[IncidentsModul] GetRolleZentrale Ladefehler';
export const GET_ROLLE_ZENTRALE_NICHT_AUSGEFUEHRT =
  '[IncidentsModul] GetRolleZentrale nicht ausgeführt (evtl. Offline)';

/**
 * The constructor parameters are readonly properties, so the action is filled once on creation;
 * any new context needs a new action.
 */
export class GetRolleZentraleAction {
  readonly type = GET_ROLLE_ZENTRALE;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleZentraleAusfuehrenAction {
  readonly type = GET_ROLLE_ZENTRALE_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleZentraleErfolgreichAction {
  readonly type = GET_ROLLE_ZENTRALE_ERFOLGREICH;

  constructor(
    readonly payload: RolleZentrale,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps rolle_id next to the error, so a failure can be recorded for the role concerned without
 * touching the data of other roles.
 */
export class GetRolleZentraleFehlerAction {
  readonly type = GET_ROLLE_ZENTRALE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not part of the union below, and has no payload or rolle_id to read.
 */
export class GetRolleZentraleNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_ZENTRALE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleZentraleActions =
  GetRolleZentraleAction | GetRolleZentraleErfolgreichAction | GetRolleZentraleFehlerAction;
