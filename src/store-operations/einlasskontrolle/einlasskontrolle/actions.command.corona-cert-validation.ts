// Generated from api/einlasskontrolle.yaml by "npm run generate".

import type { CoronaCertValidationRequest, CoronaCertValidationResult } from 'clients/einlasskontrolle';
import type { RequestError } from 'vrek/store';

/**
 * Type strings and actions for a command that posts a validation request. Unlike the parameterless
 * queries, the trigger carries a request body, and both outcome actions repeat it so that a result
 * can be matched to the input that caused it.
 */
export const POST_CORONA_CERT_VALIDATION = '[EinlasskontrolleModul] PostCoronaCertValidation laden';
export const POST_CORONA_CERT_VALIDATION_AUSFUEHREN = '[EinlasskontrolleModul] PostCoronaCertValidation ausführen';
export const POST_CORONA_CERT_VALIDATION_ERFOLGREICH =
  '[EinlasskontrolleModul] PostCoronaCertValidation laden erfolgreich';
export const POST_CORONA_CERT_VALIDATION_FEHLER = '[EinlasskontrolleModul] PostCoronaCertValidation Ladefehler';
export const POST_CORONA_CERT_VALIDATION_NICHT_AUSGEFUEHRT =
  '[EinlasskontrolleModul] PostCoronaCertValidation nicht ausgeführt (evtl. Offline)';

/**
 * The request comes first and is mandatory; the effect passes it to the service and then on to the
 * outcome action.
 */
export class PostCoronaCertValidationAction {
  readonly type = POST_CORONA_CERT_VALIDATION;

  constructor(
    readonly coronaCertValidationRequest: CoronaCertValidationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Same fields as the trigger under another type. The effect does not react to it, and the reducer
 * union omits it.
 */
export class PostCoronaCertValidationAusfuehrenAction {
  readonly type = POST_CORONA_CERT_VALIDATION_AUSFUEHREN;

  constructor(
    readonly coronaCertValidationRequest: CoronaCertValidationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * payload moves to the front and the request follows, so the argument order differs from the
 * trigger's. The request is the same object the trigger held, so changing it would alter both
 * actions.
 */
export class PostCoronaCertValidationErfolgreichAction {
  readonly type = POST_CORONA_CERT_VALIDATION_ERFOLGREICH;

  constructor(
    readonly payload: CoronaCertValidationResult,
    readonly coronaCertValidationRequest: CoronaCertValidationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Keeps the request beside the error, which lets a listener build a new trigger from this action
 * alone.
 */
export class PostCoronaCertValidationFehlerAction {
  readonly type = POST_CORONA_CERT_VALIDATION_FEHLER;

  constructor(
    readonly payload: RequestError,
    readonly coronaCertValidationRequest: CoronaCertValidationRequest,
    readonly optPayload: unknown = null,
  ) {}
}

/**
 * Does not hold the request; a caller that needs to recognise it has to put an identifier into
 * optPayload.
 */
export class PostCoronaCertValidationNichtAusgefuehrtAction {
  readonly type = POST_CORONA_CERT_VALIDATION_NICHT_AUSGEFUEHRT;

  constructor(readonly optPayload: unknown = null) {}
}

/** What a reducer hears of this operation. */
export type PostCoronaCertValidationActions =
  PostCoronaCertValidationAction | PostCoronaCertValidationErfolgreichAction | PostCoronaCertValidationFehlerAction;
