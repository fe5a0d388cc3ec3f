// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for a query without arguments: the load action starts it, and a success
 * or failure action carries the outcome. Each string is the discriminant of one class below, so
 * the five must stay distinct or a reducer switching on type would mix the actions up.
 */
export const GET_EINLASSKONTROLLE_CORONA_CHECK_CODES =
  '[EinlasskontrolleModul] GetEinlasskontrolleCoronaCheckCodes laden';
export const GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_AUSFUEHREN =
  '[EinlasskontrolleModul] GetEinlasskontrolleCoronaCheckCodes ausführen';
export const GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_ERFOLGREICH =
  '[EinlasskontrolleModul] GetEinlasskontrolleCoronaCheckCodes laden erfolgreich';
export const GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_FEHLER =
  '[EinlasskontrolleModul] GetEinlasskontrolleCoronaCheckCodes Ladefehler';
export const GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetEinlasskontrolleCoronaCheckCodes nicht ausgeführt (evtl. Offline)';

/**
 * The matching effect reacts to this type. Since the request takes no arguments, optPayload is
 * purely caller context, handed back on the outcome action.
 */
export class GetEinlasskontrolleCoronaCheckCodesAction {
  readonly type = GET_EINLASSKONTROLLE_CORONA_CHECK_CODES;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Not part of the union at the end, so a reducer typed with that union has no case for it.
 */
export class GetEinlasskontrolleCoronaCheckCodesAusfuehrenAction {
  readonly type = GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * The result is typed unknown, so readers must narrow or cast payload before using its contents.
 */
export class GetEinlasskontrolleCoronaCheckCodesErfolgreichAction {
  readonly type = GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Here payload is the error rather than data; checking type first tells the two apart.
 */
export class GetEinlasskontrolleCoronaCheckCodesFehlerAction {
  readonly type = GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Carries neither result nor error, just the caller's context.
 */
export class GetEinlasskontrolleCoronaCheckCodesNichtAusgefuehrtAction {
  readonly type = GET_EINLASSKONTROLLE_CORONA_CHECK_CODES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEinlasskontrolleCoronaCheckCodesActions =
  | GetEinlasskontrolleCoronaCheckCodesAction
  | GetEinlasskontrolleCoronaCheckCodesErfolgreichAction
  | GetEinlasskontrolleCoronaCheckCodesFehlerAction;
