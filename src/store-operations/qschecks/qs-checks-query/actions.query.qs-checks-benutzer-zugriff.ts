// Generated from api/qschecks.yaml by "npm run generate".

import type { QsChecksBenutzerZugriff } from 'clients/qschecks';
import type { RequestError } from 'vrek/store';

/**
 * Defines the messages for loading the access data of a user: a start action, a success or error
 * answer, and two further states for execution and non-execution. The effect for this operation
 * listens for the start type and creates the success or error action. Each class pins its type to
 * one constant, which lets a switch over the union at the end narrow to the right payload.
 */
export const GET_QS_CHECKS_BENUTZER_ZUGRIFF = '[QschecksModul] GetQsChecksBenutzerZugriff laden';
export const GET_QS_CHECKS_BENUTZER_ZUGRIFF_AUSFUEHREN = '[QschecksModul] GetQsChecksBenutzerZugriff ausführen';
export const GET_QS_CHECKS_BENUTZER_ZUGRIFF_ERFOLGREICH =
  '[QschecksModul] GetQsChecksBenutzerZugriff laden erfolgreich';
export const GET_QS_CHECKS_BENUTZER_ZUGRIFF_FEHLER = '[QschecksModul] GetQsChecksBenutzerZugriff Ladefehler';
export const GET_QS_CHECKS_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT =
  '[QschecksModul] GetQsChecksBenutzerZugriff nicht ausgeführt (evtl. Offline)';

export class GetQsChecksBenutzerZugriffAction {
  readonly type = GET_QS_CHECKS_BENUTZER_ZUGRIFF;

  /**
   * Leaving optPayload out, or passing undefined, gives null.
   */
  constructor(readonly optPayload: unknown = null) {}
}

export class GetQsChecksBenutzerZugriffAusfuehrenAction {
  readonly type = GET_QS_CHECKS_BENUTZER_ZUGRIFF_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetQsChecksBenutzerZugriffErfolgreichAction {
  readonly type = GET_QS_CHECKS_BENUTZER_ZUGRIFF_ERFOLGREICH;

  constructor(
    readonly payload: QsChecksBenutzerZugriff,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetQsChecksBenutzerZugriffFehlerAction {
  readonly type = GET_QS_CHECKS_BENUTZER_ZUGRIFF_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries no error object and is not part of the union below, so a reducer typed with that union
 * does not handle it.
 */
export class GetQsChecksBenutzerZugriffNichtAusgefuehrtAction {
  readonly type = GET_QS_CHECKS_BENUTZER_ZUGRIFF_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetQsChecksBenutzerZugriffActions =
  | GetQsChecksBenutzerZugriffAction
  | GetQsChecksBenutzerZugriffErfolgreichAction
  | GetQsChecksBenutzerZugriffFehlerAction;
