// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { ConstantTypeInfo } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * The five values share prefix and operation name and differ in the ending, so a log of dispatched
 * actions shows which stage an operation has reached.
 */
export const GET_EINLASSKONTROLLE_CONSTANTS = '[EinlasskontrolleModul] GetEinlasskontrolleConstants laden';
export const GET_EINLASSKONTROLLE_CONSTANTS_AUSFUEHREN =
  '[EinlasskontrolleModul] GetEinlasskontrolleConstants ausführen';
export const GET_EINLASSKONTROLLE_CONSTANTS_ERFOLGREICH =
  '[EinlasskontrolleModul] GetEinlasskontrolleConstants laden erfolgreich';
export const GET_EINLASSKONTROLLE_CONSTANTS_FEHLER = '[EinlasskontrolleModul] GetEinlasskontrolleConstants Ladefehler';
export const GET_EINLASSKONTROLLE_CONSTANTS_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetEinlasskontrolleConstants nicht ausgeführt (evtl. Offline)';

/**
 * Takes nothing but the sender's context, so repeated loads ask for the same thing. A sender that
 * must recognise its own answer passes a distinct optPayload value.
 */
export class GetEinlasskontrolleConstantsAction {
  readonly type = GET_EINLASSKONTROLLE_CONSTANTS;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetEinlasskontrolleConstantsAusfuehrenAction {
  readonly type = GET_EINLASSKONTROLLE_CONSTANTS_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Delivers the entries as an array typed by the client. The constructor does not verify the
 * elements, and an empty array is a valid success.
 */
export class GetEinlasskontrolleConstantsErfolgreichAction {
  readonly type = GET_EINLASSKONTROLLE_CONSTANTS_ERFOLGREICH;

  constructor(
    readonly payload: ConstantTypeInfo[],
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEinlasskontrolleConstantsFehlerAction {
  /**
   * Checking type against this constant gives access to payload as RequestError. For that the
   * property has to stay readonly, since a mutable one would be typed as plain string.
   */
  readonly type = GET_EINLASSKONTROLLE_CONSTANTS_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Has no payload at all, so a handler must not expect an error or a list on it.
 */
export class GetEinlasskontrolleConstantsNichtAusgefuehrtAction {
  readonly type = GET_EINLASSKONTROLLE_CONSTANTS_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEinlasskontrolleConstantsActions =
  | GetEinlasskontrolleConstantsAction
  | GetEinlasskontrolleConstantsErfolgreichAction
  | GetEinlasskontrolleConstantsFehlerAction;
