// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the action types and action classes of one query that takes no request parameters. The
 * matching effect listens for the first type, calls the service and answers with the success or
 * the failure action, handing the caller's optPayload on to either. Reducers typed with the union
 * at the end handle the start and those two outcomes; the "ausführen" and "nicht ausgeführt"
 * actions stay outside it.
 */
export const GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN = '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAdmin laden';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAdmin ausführen';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAdmin laden erfolgreich';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_FEHLER =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAdmin Ladefehler';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAdmin nicht ausgeführt (evtl. Offline)';

/**
 * An omitted or undefined optPayload becomes null here, so the follow-up actions built by the
 * effect carry null rather than undefined.
 */
export class GetFunktionsbereicheRollenAdminAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereicheRollenAdminAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Both parameters are unknown, so swapping them would still compile; the result comes first, the
 * caller's context second.
 */
export class GetFunktionsbereicheRollenAdminErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereicheRollenAdminFehlerAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereicheRollenAdminNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereicheRollenAdminActions =
  | GetFunktionsbereicheRollenAdminAction
  | GetFunktionsbereicheRollenAdminErfolgreichAction
  | GetFunktionsbereicheRollenAdminFehlerAction;
