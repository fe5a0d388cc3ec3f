// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufDetail, PrueflaufRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Describes the store traffic for loading a PrueflaufDetail by PrueflaufRequest. The effect reacts
 * to the load action and finishes with the success or error action, each of which keeps the
 * request next to its payload. Two further actions, for executing and for not having executed, are
 * not part of the reducer union.
 */
export const GET_VERANSTALTUNG_PRUEFLAUF = '[QschecksModul] GetVeranstaltungPrueflauf laden';
export const GET_VERANSTALTUNG_PRUEFLAUF_AUSFUEHREN = '[QschecksModul] GetVeranstaltungPrueflauf ausführen';
export const GET_VERANSTALTUNG_PRUEFLAUF_ERFOLGREICH = '[QschecksModul] GetVeranstaltungPrueflauf laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFLAUF_FEHLER = '[QschecksModul] GetVeranstaltungPrueflauf Ladefehler';
export const GET_VERANSTALTUNG_PRUEFLAUF_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetVeranstaltungPrueflauf nicht ausgeführt (evtl. Offline)';

/**
 * Dispatching this class is what starts the service call; the execute action has the same fields
 * but a different type, which the effect does not name.
 */
export class GetVeranstaltungPrueflaufAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF;

  /**
   * Leaving out optPayload, or passing undefined, yields null, so readers need to test for null.
   */
  constructor(
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPrueflaufAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_AUSFUEHREN;

  constructor(
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPrueflaufErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_ERFOLGREICH;

  /**
   * payload precedes the request, unlike in the load action, so arguments cannot be copied over
   * position by position.
   */
  constructor(
    readonly payload: PrueflaufDetail,
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPrueflaufFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufRequest: PrueflaufRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Lacks both request and error and therefore cannot stand in for the error action.
 */
export class GetVeranstaltungPrueflaufNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPrueflaufActions =
  GetVeranstaltungPrueflaufAction | GetVeranstaltungPrueflaufErfolgreichAction | GetVeranstaltungPrueflaufFehlerAction;
