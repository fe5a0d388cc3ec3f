// Generated from api/benutzerverwaltung.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Supplies the messages for a query without request parameters, from its start to its outcome.
 * Dispatching the start action triggers the matching effect, which replies with a success action
 * holding the response or a failure action holding the error. The caller's optPayload travels
 * through unchanged, which lets a consumer link an outcome to the dispatch that caused it.
 */
export const GET_FUNKTIONSBEREICHE_ROLLEN_ALLE = '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAlle laden';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_AUSFUEHREN =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAlle ausführen';
/**
 * The start type ends in "laden" and this one in "laden erfolgreich", so types have to be compared
 * as whole strings; a prefix test for the start would match this one too.
 */
export const GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_ERFOLGREICH =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAlle laden erfolgreich';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_FEHLER =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAlle Ladefehler';
export const GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_NICHT_AUSGEFUEHRT =
  '[BenutzerverwaltungModul] GetFunktionsbereicheRollenAlle nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereicheRollenAlleAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ALLE;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereicheRollenAlleAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The payload is unknown, so a consumer has to narrow or cast the response before reading its
 * fields.
 */
export class GetFunktionsbereicheRollenAlleErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereicheRollenAlleFehlerAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Not a member of the union below, so a reducer typed with that union cannot have a case for it.
 */
export class GetFunktionsbereicheRollenAlleNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICHE_ROLLEN_ALLE_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereicheRollenAlleActions =
  | GetFunktionsbereicheRollenAlleAction
  | GetFunktionsbereicheRollenAlleErfolgreichAction
  | GetFunktionsbereicheRollenAlleFehlerAction;
