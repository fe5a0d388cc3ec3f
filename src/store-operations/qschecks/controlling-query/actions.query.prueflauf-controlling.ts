// Generated from api/qschecks.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Defines the actions that carry one controlling query for a single prueflauf_id through the
 * store. QschecksPrueflaufControllingEffects takes the start action and builds the Erfolgreich or
 * Fehler action from it, both repeating the id and optPayload so that a result can be matched to
 * its request. The Ausfuehren and NichtAusgefuehrt actions are left out of the union at the end,
 * so a reducer typed with it does not cover them.
 */
export const GET_PRUEFLAUF_CONTROLLING = '[QschecksModul] GetPrueflaufControlling laden';
export const GET_PRUEFLAUF_CONTROLLING_AUSFUEHREN = '[QschecksModul] GetPrueflaufControlling ausführen';
export const GET_PRUEFLAUF_CONTROLLING_ERFOLGREICH = '[QschecksModul] GetPrueflaufControlling laden erfolgreich';
export const GET_PRUEFLAUF_CONTROLLING_FEHLER = '[QschecksModul] GetPrueflaufControlling Ladefehler';
export const GET_PRUEFLAUF_CONTROLLING_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPrueflaufControlling nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufControllingAction {
  readonly type = GET_PRUEFLAUF_CONTROLLING;

  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufControllingAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_CONTROLLING_AUSFUEHREN;

  constructor(
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufControllingErfolgreichAction {
  readonly type = GET_PRUEFLAUF_CONTROLLING_ERFOLGREICH;

  /**
   * The payload is typed unknown, so a reader has to narrow or cast it before using its fields.
   */
  constructor(
    readonly payload: unknown,
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufControllingFehlerAction {
  readonly type = GET_PRUEFLAUF_CONTROLLING_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflauf_id: string,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufControllingNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_CONTROLLING_NICHT_AUSGEFUEHRT;

  /**
   * Takes no prueflauf_id, so only optPayload can tell a handler which request was meant.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufControllingActions =
  GetPrueflaufControllingAction | GetPrueflaufControllingErfolgreichAction | GetPrueflaufControllingFehlerAction;
