// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { RequestError } from 'vrek/store';

/**
 * A reducer picks its case by this text, and the effect for the operation can import the same
 * constant. If two operations shared a value, one dispatch would reach the handlers of both.
 */
export const GET_EINLASSKONTROLLE_CONFIG_TYPES = '[EinlasskontrolleModul] GetEinlasskontrolleConfigTypes laden';
export const GET_EINLASSKONTROLLE_CONFIG_TYPES_AUSFUEHREN =
  '[EinlasskontrolleModul] GetEinlasskontrolleConfigTypes ausführen';
export const GET_EINLASSKONTROLLE_CONFIG_TYPES_ERFOLGREICH =
  '[EinlasskontrolleModul] GetEinlasskontrolleConfigTypes laden erfolgreich';
export const GET_EINLASSKONTROLLE_CONFIG_TYPES_FEHLER =
  '[EinlasskontrolleModul] GetEinlasskontrolleConfigTypes Ladefehler';
export const GET_EINLASSKONTROLLE_CONFIG_TYPES_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] GetEinlasskontrolleConfigTypes nicht ausgeführt (evtl. Offline)';

/**
 * The class has no request fields, so the type string alone says what to load. optPayload is free
 * for the sender; leaving it out gives null, not undefined, so consumers can test for null.
 */
export class GetEinlasskontrolleConfigTypesAction {
  readonly type = GET_EINLASSKONTROLLE_CONFIG_TYPES;

  constructor(readonly optPayload: unknown = null) {}
}

export class GetEinlasskontrolleConfigTypesAusfuehrenAction {
  readonly type = GET_EINLASSKONTROLLE_CONFIG_TYPES_AUSFUEHREN;

  constructor(readonly optPayload: unknown = null) {}
}

/**
 * Typed as unknown, unlike the constants operation, whose payload has a client type; reading a
 * property here does not compile until the value has been narrowed or cast.
 */
export class GetEinlasskontrolleConfigTypesErfolgreichAction {
  readonly type = GET_EINLASSKONTROLLE_CONFIG_TYPES_ERFOLGREICH;

  constructor(
    readonly payload: unknown,
    readonly optPayload: unknown = null,
  ) {}
}

export class GetEinlasskontrolleConfigTypesFehlerAction {
  readonly type = GET_EINLASSKONTROLLE_CONFIG_TYPES_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Holds no RequestError, so a handler for failures cannot treat it the same way, and the union at
 * the end leaves it out.
 */
export class GetEinlasskontrolleConfigTypesNichtAusgefuehrtAction {
  readonly type = GET_EINLASSKONTROLLE_CONFIG_TYPES_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type GetEinlasskontrolleConfigTypesActions =
  | GetEinlasskontrolleConfigTypesAction
  | GetEinlasskontrolleConfigTypesErfolgreichAction
  | GetEinlasskontrolleConfigTypesFehlerAction;
