// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufBemerkung } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Contains the actions for loading the remark of a whole run by its prueflauf_id. The load action
 * asks for it, the success action delivers a PrueflaufBemerkung and the error action a
 * RequestError, both with the id repeated. The execute and not-executed actions are declared too
 * but do not belong to the reducer union.
 */
export const GET_PRUEFLAUF_BEMERKUNG = '[QschecksModul] GetPrueflaufBemerkung laden';
export const GET_PRUEFLAUF_BEMERKUNG_AUSFUEHREN = '[QschecksModul] GetPrueflaufBemerkung ausführen';
export const GET_PRUEFLAUF_BEMERKUNG_ERFOLGREICH = '[QschecksModul] GetPrueflaufBemerkung laden erfolgreich';
export const GET_PRUEFLAUF_BEMERKUNG_FEHLER = '[QschecksModul] GetPrueflaufBemerkung Ladefehler';
export const GET_PRUEFLAUF_BEMERKUNG_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPrueflaufBemerkung nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufBemerkungAction {
  readonly type = GET_PRUEFLAUF_BEMERKUNG;

  /**
   * With a single id, optPayload is already the second argument; a task id passed here by mistake
   * would compile, since the type is unknown.
   */
  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBemerkungAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_BEMERKUNG_AUSFUEHREN;

  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBemerkungErfolgreichAction {
  readonly type = GET_PRUEFLAUF_BEMERKUNG_ERFOLGREICH;

  /**
   * The id allows a late response to be compared with the run currently shown.
   */
  constructor(
    readonly payload: PrueflaufBemerkung,
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBemerkungFehlerAction {
  readonly type = GET_PRUEFLAUF_BEMERKUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Knows neither the run nor a reason, only what the sender put in optPayload.
 */
export class GetPrueflaufBemerkungNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_BEMERKUNG_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufBemerkungActions =
  GetPrueflaufBemerkungAction | GetPrueflaufBemerkungErfolgreichAction | GetPrueflaufBemerkungFehlerAction;
