// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufBerechtigung, PrueflaufStatusRequest } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages exchanged while GetPrueflaufBerechtigung is loaded. The load action starts
 * the effect, which answers with the success or error action and copies the request and optPayload
 * into it. The execute and not-executed actions exist beside this path and are left out of the
 * reducer union below.
 */
export const GET_PRUEFLAUF_BERECHTIGUNG = '[QschecksModul] GetPrueflaufBerechtigung laden';
export const GET_PRUEFLAUF_BERECHTIGUNG_AUSFUEHREN = '[QschecksModul] GetPrueflaufBerechtigung ausführen';
export const GET_PRUEFLAUF_BERECHTIGUNG_ERFOLGREICH = '[QschecksModul] GetPrueflaufBerechtigung laden erfolgreich';
export const GET_PRUEFLAUF_BERECHTIGUNG_FEHLER = '[QschecksModul] GetPrueflaufBerechtigung Ladefehler';
/**
 * This text differs from the error type, so a request that was not executed can be told apart from
 * one that failed.
 */
export const GET_PRUEFLAUF_BERECHTIGUNG_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetPrueflaufBerechtigung nicht ausgeführt (evtl. Offline)';

export class GetPrueflaufBerechtigungAction {
  /**
   * A readonly field set from a constant keeps its literal type, which lets a switch on type
   * narrow the union.
   */
  readonly type = GET_PRUEFLAUF_BERECHTIGUNG;

  constructor(
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBerechtigungAusfuehrenAction {
  readonly type = GET_PRUEFLAUF_BERECHTIGUNG_AUSFUEHREN;

  constructor(
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Both payload and request are needed here: the payload is the answer, the request says what was
 * asked.
 */
export class GetPrueflaufBerechtigungErfolgreichAction {
  readonly type = GET_PRUEFLAUF_BERECHTIGUNG_ERFOLGREICH;

  constructor(
    readonly payload: PrueflaufBerechtigung,
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBerechtigungFehlerAction {
  readonly type = GET_PRUEFLAUF_BERECHTIGUNG_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetPrueflaufBerechtigungNichtAusgefuehrtAction {
  readonly type = GET_PRUEFLAUF_BERECHTIGUNG_NICHT_AUSGEFUEHRT;

  /**
   * Takes no request, so only optPayload can link it to a particular call.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetPrueflaufBerechtigungActions =
  GetPrueflaufBerechtigungAction | GetPrueflaufBerechtigungErfolgreichAction | GetPrueflaufBerechtigungFehlerAction;
