// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { EinlasskontrolleRolleBerechtigung } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * Every string of this operation differs in its ending, and handlers match the full text, so a
 * success cannot be mistaken for a new load.
 */
export const GET_EINLASSKONTROLLE_ROLLE = '[EinlasskontrolleModul] GetEinlasskontrolleRolle laden';
export const GET_EINLASSKONTROLLE_ROLLE_AUSFUEHREN = '[EinlasskontrolleModul] GetEinlasskontrolleRolle ausführen';
export const GET_EINLASSKONTROLLE_ROLLE_ERFOLGREICH =
  '[EinlasskontrolleModul] GetEinlasskontrolleRolle laden erfolgreich';
export const GET_EINLASSKONTROLLE_ROLLE_FEHLER = '[EinlasskontrolleModul] GetEinlasskontrolleRolle Ladefehler';
export const GET_EINLASSKONTROLLE_ROLLE_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetEinlasskontrolleRolle nicht ausgeführt (evtl. Offline)';

/**
 * rolle_id is required, and it is repeated on the result. When role '1' and then role '2' are
 * loaded, a late answer for '1' can still be filed under '1', or be ignored if '2' is now shown.
 */
export class GetEinlasskontrolleRolleAction {
  readonly type = GET_EINLASSKONTROLLE_ROLLE;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEinlasskontrolleRolleAusfuehrenAction {
  readonly type = GET_EINLASSKONTROLLE_ROLLE_AUSFUEHREN;

  constructor(
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id sits between payload and optPayload, so code that builds this action by hand has to keep
 * that order.
 */
export class GetEinlasskontrolleRolleErfolgreichAction {
  readonly type = GET_EINLASSKONTROLLE_ROLLE_ERFOLGREICH;

  constructor(
    readonly payload: EinlasskontrolleRolleBerechtigung,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * With rolle_id beside the error, a reducer can mark just the affected role as failed and leave
 * others untouched.
 */
export class GetEinlasskontrolleRolleFehlerAction {
  readonly type = GET_EINLASSKONTROLLE_ROLLE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly rolle_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Gives neither a role id nor an error; optPayload is the only data a handler gets.
 */
export class GetEinlasskontrolleRolleNichtAusgefuehrtAction {
  readonly type = GET_EINLASSKONTROLLE_ROLLE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEinlasskontrolleRolleActions =
  GetEinlasskontrolleRolleAction | GetEinlasskontrolleRolleErfolgreichAction | GetEinlasskontrolleRolleFehlerAction;
