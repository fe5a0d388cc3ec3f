// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions for requesting an image of a task in a run. The ids identify the task, while
 * bild_id, width and height may be omitted. The success action repeats these parameters but holds
 * no image data, so it signals completion only. Reducers are typed for load, success and error;
 * the execute and not-executed actions stay outside the union.
 */
export const GET_PRUEFLAUF_AUFGABE_BILD = '[QschecksModul] GetPrueflaufAufgabeBild laden';
export const GET_PRUEFLAUF_AUFGABE_BILD_AUSFUEHREN = '[QschecksModul] GetPrueflaufAufgabeBild ausführen';
export const GET_PRUEFLAUF_AUFGABE_BILD_ERFOLGREICH = '[QschecksModul] GetPrueflaufAufgabeBild laden erfolgreich';
export const GET_PRUEFLAUF_AUFGABE_BILD_FEHLER = '[QschecksModul] GetPrueflaufAufgabeBild Ladefehler';
export const GET_PRUEFLAUF_AUFGABE_BILD_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPrueflaufAufgabeBild nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufAufgabeBildAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BILD;

  /**
   * optPayload comes sixth, so passing it means filling the three optional places first, for
   * example with (run, task, null, null, null, extra).
   */
  constructor(
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufAufgabeBildAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BILD_AUSFUEHREN;

  constructor(
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has the same parameter list as the load action, with no payload in front, which sets it apart
 * from the success actions of the JSON-like queries.
 */
export class GetPrueflaufAufgabeBildErfolgreichAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BILD_ERFOLGREICH;

  constructor(
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufAufgabeBildFehlerAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BILD_FEHLER;

  /**
   * Here the error comes first and shifts every request parameter by one place, making optPayload
   * the seventh argument.
   */
  constructor(
    readonly payload: RequestError,
    readonly prueflauf_id: string,
    readonly aufgabe_id: string,
    readonly bild_id?: string | null,
    readonly width?: number | null,
    readonly height?: number | null,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufAufgabeBildNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_AUFGABE_BILD_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufAufgabeBildActions =
  GetPrueflaufAufgabeBildAction | GetPrueflaufAufgabeBildErfolgreichAction | GetPrueflaufAufgabeBildFehlerAction;
