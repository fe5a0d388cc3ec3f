// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufAufgabeBemerkung } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Covers loading the remark of one task within a run, addressed by prueflauf_id and aufgabe_id.
 * The effect picks up the load action, queries the service with both ids and returns them in the
 * success or error action. The union at the end limits reducers to those three; the execute and
 * not-executed actions are outside it.
 */
export const GET_PRUEFLAUF_AUFGABE_BEMERKUNG = '[QschecksModul] GetPrueflaufAufgabeBemerkung laden';
export const GET_PRUEFLAUF_AUFGABE_BEMERKUNG_AUSFUEHREN = '[QschecksModul] GetPrueflaufAufgabeBemerkung ausführen';
export const GET_PRUEFLAUF_AUFGABE_BEMERKUNG_ERFOLGREICH =
  '[QschecksModul] GetPrueflaufAufgabeBemerkung laden erfolgreich';
export const GET_PRUEFLAUF_AUFGABE_BEMERKUNG_FEHLER = '[QschecksModul] GetPrueflaufAufgabeBemerkung Ladefehler';
export const GET_PRUEFLAUF_AUFGABE_BEMERKUNG_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPrueflaufAufgabeBemerkung nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufAufgabeBemerkungAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BEMERKUNG;

  /**
   * Both ids are plain strings, so the compiler does not notice if a caller swaps them.
   */
  constructor(
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufAufgabeBemerkungAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BEMERKUNG_AUSFUEHREN;

  constructor(
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps both ids beside the payload, so a reducer can file the remark under its run and task
 * without looking into the response.
 */
export class GetPrueflaufAufgabeBemerkungErfolgreichAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BEMERKUNG_ERFOLGREICH;

  constructor(
    readonly payload: PrueflaufAufgabeBemerkung,
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufAufgabeBemerkungFehlerAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BEMERKUNG_FEHLER;

  /**
   * The ids move one place to the right compared with the load action because the error comes
   * first.
   */
  constructor(
    readonly payload: RequestError,
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufAufgabeBemerkungNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BEMERKUNG_NICHT_AUSGEFUEHRT;

  /**
   * Carries neither id; a caller that needs them afterwards has to put them in optPayload.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufAufgabeBemerkungActions =
  | GetPrueflaufAufgabeBemerkungAction
  | GetPrueflaufAufgabeBemerkungErfolgreichAction
  | GetPrueflaufAufgabeBemerkungFehlerAction;
