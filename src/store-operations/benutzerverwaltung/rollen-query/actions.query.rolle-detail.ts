// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RolleDetail } from 'clients/benutzerverwaltung';
import type { RequestError } from 'vrek/store';

/**
 * Defines the NgRx actions for loading the details of one role. The starting action names the role
 * by rolle_id, and the effect replies with the details or an error, each paired with that same id.
 * This lets a reducer place a late answer correctly even if another role has been requested since.
 */
export const GET_ROLLE_DETAIL = '[BenutzerverwaltungModul] GetRolleDetail laden';
export const GET_ROLLE_DETAIL_AUSFUEHREN = '[BenutzerverwaltungModul] GetRolleDetail ausführen';
export const GET_ROLLE_DETAIL_ERFOLGREICH = '[BenutzerverwaltungModul] GetRolleDetail laden erfolgreich';
export const GET_ROLLE_DETAIL_FEHLER = '[BenutzerverwaltungModul] GetRolleDetail Ladefehler';
export const GET_ROLLE_DETAIL_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetRolleDetail nicht ausgeführt (evtl. Offline)';

export class GetRolleDetailAction {
  readonly type = GET_ROLLE_DETAIL;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Repeats the fields of GetRolleDetailAction under its own type; the effect for this query
 * registers GET_ROLLE_DETAIL instead.
 */
export class GetRolleDetailAusfuehrenAction {
  readonly type = GET_ROLLE_DETAIL_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleDetailErfolgreichAction {
  readonly type = GET_ROLLE_DETAIL_ERFOLGREICH;

  constructor(
    readonly payload: RolleDetail,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * No RolleDetail is present here, so whether earlier details are kept is up to the reducer.
 */
export class GetRolleDetailFehlerAction {
  readonly type = GET_ROLLE_DETAIL_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetRolleDetailNichtAusgefuehrtAction {
  readonly type = GET_ROLLE_DETAIL_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetRolleDetailActions = GetRolleDetailAction | GetRolleDetailErfolgreichAction | GetRolleDetailFehlerAction;
