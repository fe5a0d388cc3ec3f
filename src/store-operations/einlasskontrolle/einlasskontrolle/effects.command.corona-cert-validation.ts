// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  POST_CORONA_CERT_VALIDATION,
  type PostCoronaCertValidationAction,
  PostCoronaCertValidationErfolgreichAction,
  PostCoronaCertValidationFehlerAction,
} from './actions.command.corona-cert-validation';

/**
 * Sends the request held by the trigger action to the service and reports the validation result or
 * the error as a new action. Both paths carry the original request and the caller's context along.
 */
@Injectable()
export class EinlasskontrolleCoronaCertValidationEffects {
  readonly CoronaCertValidation$ = createEffect(() =>
    storeOperation(
      POST_CORONA_CERT_VALIDATION,
      EinlasskontrolleService,
      ({ coronaCertValidationRequest, optPayload }: PostCoronaCertValidationAction) => ({
        // Only the request body goes to the service; optPayload stays on the client.
        request: (service) => service.postCoronaCertValidation(coronaCertValidationRequest),
        // An answer reaches this path whatever its content, so the verdict has to be read from
        // payload.
        success: (payload) =>
          new PostCoronaCertValidationErfolgreichAction(payload, coronaCertValidationRequest, optPayload),
        failure: (error) => new PostCoronaCertValidationFehlerAction(error, coronaCertValidationRequest, optPayload),
      }),
    ),
  );
}
