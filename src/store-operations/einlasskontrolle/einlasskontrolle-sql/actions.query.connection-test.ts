// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Matching is done on the whole string, prefix included; the prefix also keeps an operation of the
 * same name in another module from colliding with this one.
 */
export const GET_CONNECTION_TEST = '[EinlasskontrolleModul] GetConnectionTest laden';
export const GET_CONNECTION_TEST_AUSFUEHREN = '[EinlasskontrolleModul] GetConnectionTest ausführen';
export const GET_CONNECTION_TEST_ERFOLGREICH = '[EinlasskontrolleModul] GetConnectionTest laden erfolgreich';
export const GET_CONNECTION_TEST_FEHLER = '[EinlasskontrolleModul] GetConnectionTest Ladefehler';
export const GET_CONNECTION_TEST_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetConnectionTest nicht ausgeführt (evtl. Offline)';

/**
 * Needs no input. Two tests running at once look the same to a reducer unless their senders give
 * different optPayload values.
 */
export class GetConnectionTestAction {
  readonly type = GET_CONNECTION_TEST;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetConnectionTestAusfuehrenAction {
  readonly type = GET_CONNECTION_TEST_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Means that the request itself completed without an error. payload is unknown, so any outcome
 * reported inside the response has to be examined by the consumer.
 */
export class GetConnectionTestErfolgreichAction {
  readonly type = GET_CONNECTION_TEST_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetConnectionTestFehlerAction {
  readonly type = GET_CONNECTION_TEST_FEHLER;

  /**
   * Requires the error but not the context: with one argument optPayload is null.
   */
  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetConnectionTestNichtAusgefuehrtAction {
  readonly type = GET_CONNECTION_TEST_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetConnectionTestActions =
  GetConnectionTestAction | GetConnectionTestErfolgreichAction | GetConnectionTestFehlerAction;
