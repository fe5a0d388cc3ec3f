// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions through which the Funktionsbereiche with their Pruefplaene are loaded for
 * the admin view. A load action starts the operation, and the outcome comes back as a success
 * action with the data, a failure action with a RequestError, or a notice that nothing was run.
 * The query has no parameters, so the actions carry at most a payload and the caller's optPayload.
 */
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN = '[QschecksModul] GetFunktionsbereichePruefplaeneAdmin laden';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_AUSFUEHREN =
  '[QschecksModul] GetFunktionsbereichePruefplaeneAdmin ausführen';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_ERFOLGREICH =
  '[QschecksModul] GetFunktionsbereichePruefplaeneAdmin laden erfolgreich';
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_FEHLER =
  '[QschecksModul] GetFunktionsbereichePruefplaeneAdmin Ladefehler';
/**
 * The text allows for being offline as a cause but does not claim it, so do not read this type as
 * proof of a lost connection.
 */
export const GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetFunktionsbereichePruefplaeneAdmin nicht ausgeführt (evtl. Offline)';

export class GetFunktionsbereichePruefplaeneAdminAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Missing from the union at the end, so a reducer typed with that union does not handle this step.
 */
export class GetFunktionsbereichePruefplaeneAdminAusfuehrenAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetFunktionsbereichePruefplaeneAdminErfolgreichAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_ERFOLGREICH;

  /**
   * payload is unknown, so a reader has to narrow or cast it before use.
   */
  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichePruefplaeneAdminFehlerAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetFunktionsbereichePruefplaeneAdminNichtAusgefuehrtAction {
  readonly type = GET_FUNKTIONSBEREICHE_PRUEFPLAENE_ADMIN_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetFunktionsbereichePruefplaeneAdminActions =
  | GetFunktionsbereichePruefplaeneAdminAction
  | GetFunktionsbereichePruefplaeneAdminErfolgreichAction
  | GetFunktionsbereichePruefplaeneAdminFehlerAction;
