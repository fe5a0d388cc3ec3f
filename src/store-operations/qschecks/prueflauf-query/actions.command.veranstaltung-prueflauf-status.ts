// Generated from api/qschecks.yaml by "npm run generate".

import type { PrueflaufStatusRequest, VeranstaltungPrueflaufStatus } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Holds the action types and classes for loading GetVeranstaltungPrueflaufStatus. A load action
 * with a PrueflaufStatusRequest triggers the effect, and the success or error action that follows
 * repeats that request. Reducers typed with the union at the end see these three, but not the
 * execute and not-executed actions.
 */
export const GET_VERANSTALTUNG_PRUEFLAUF_STATUS = '[QschecksModul] GetVeranstaltungPrueflaufStatus laden';
export const GET_VERANSTALTUNG_PRUEFLAUF_STATUS_AUSFUEHREN =
  '[QschecksModul] GetVeranstaltungPrueflaufStatus ausführen';
/**
 * The load type is a prefix of this text, so types must be compared as whole strings.
 */
export const GET_VERANSTALTUNG_PRUEFLAUF_STATUS_ERFOLGREICH =
  '[QschecksModul] GetVeranstaltungPrueflaufStatus laden erfolgreich';
export const GET_VERANSTALTUNG_PRUEFLAUF_STATUS_FEHLER = '[QschecksModul] GetVeranstaltungPrueflaufStatus Ladefehler';
export const GET_VERANSTALTUNG_PRUEFLAUF_STATUS_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetVeranstaltungPrueflaufStatus nicht ausgeführt (evtl. Offline)';

export class GetVeranstaltungPrueflaufStatusAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_STATUS;

  /**
   * The same PrueflaufStatusRequest type also serves GetPrueflaufBerechtigung; only the action's
   * type keeps the two operations apart.
   */
  constructor(
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPrueflaufStatusAusfuehrenAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_STATUS_AUSFUEHREN;

  constructor(
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPrueflaufStatusErfolgreichAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_STATUS_ERFOLGREICH;

  constructor(
    readonly payload: VeranstaltungPrueflaufStatus,
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload holds a RequestError here but a VeranstaltungPrueflaufStatus on success, so check type
 * before reading it.
 */
export class GetVeranstaltungPrueflaufStatusFehlerAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_STATUS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly prueflaufStatusRequest: PrueflaufStatusRequest,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetVeranstaltungPrueflaufStatusNichtAusgefuehrtAction {
  readonly type = GET_VERANSTALTUNG_PRUEFLAUF_STATUS_NICHT_AUSGEFUEHRT;

  /**
   * With optPayload omitted the action carries nothing but its type, and a listener cannot tell
   * which request was meant.
   */
  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetVeranstaltungPrueflaufStatusActions =
  | GetVeranstaltungPrueflaufStatusAction
  | GetVeranstaltungPrueflaufStatusErfolgreichAction
  | GetVeranstaltungPrueflaufStatusFehlerAction;
