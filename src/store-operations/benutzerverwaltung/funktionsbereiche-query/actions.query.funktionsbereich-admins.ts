// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and classes for loading the admins of a Funktionsbereich. A load is
 * identified by funktionsbereich_id, which the outcome actions repeat so that answers for
 * different ids can be kept apart in the state. The union at the end names the start, success and
 * failure actions as those meant for a reducer.
 */
export const GET_FUNKTIONSBEREICH_ADMINS = '[BenutzerverwaltungModul] GetFunktionsbereichAdmins laden';
export const GET_FUNKTIONSBEREICH_ADMINS_AUSFUEHREN = '[BenutzerverwaltungModul] GetFunktionsbereichAdmins ausführen';
export const GET_FUNKTIONSBEREICH_ADMINS_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereichAdmins laden erfolgreich';
export const GET_FUNKTIONSBEREICH_ADMINS_FEHLER = '[BenutzerverwaltungModul] GetFunktionsbereichAdmins Ladefehler';
export const GET_FUNKTIONSBEREICH_ADMINS_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereichAdmins nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichAdminsAction {
  readonly type = GET_FUNKTIONSBEREICH_ADMINS;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichAdminsAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICH_ADMINS_AUSFUEHREN;

  constructor(
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The admins arrive as unknown, so a reducer must narrow or cast the payload before storing it
 * under a typed field.
 */
export class GetFunktionsbereichAdminsErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICH_ADMINS_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * The id shows which load failed, so entries already loaded for other ids can stay.
 */
export class GetFunktionsbereichAdminsFehlerAction {
  readonly type = GET_FUNKTIONSBEREICH_ADMINS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly funktionsbereich_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no funktionsbereich_id; a caller that needs it here must put it into optPayload.
 */
export class GetFunktionsbereichAdminsNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICH_ADMINS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichAdminsActions =
  GetFunktionsbereichAdminsAction | GetFunktionsbereichAdminsErfolgreichAction | GetFunktionsbereichAdminsFehlerAction;
