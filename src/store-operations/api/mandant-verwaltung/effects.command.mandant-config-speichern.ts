// Generated from api/api.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { MandantVerwaltungService } from 'clients/api';
import { storeOperation } from 'vrek/store';
import {
  POST_MANDANT_CONFIG_SPEICHERN,
  type PostMandantConfigSpeichernAction,
  PostMandantConfigSpeichernErfolgreichAction,
  PostMandantConfigSpeichernFehlerAction,
} from './actions.command.mandant-config-speichern';

/**
 * Sends the request held by a POST_MANDANT_CONFIG_SPEICHERN action to MandantVerwaltungService and
 * reports the result as a success or failure action. The request object serves twice: as the
 * argument of the call and as context in either outcome.
 */
@Injectable()
export class ApiMandantConfigSpeichernEffects {
  readonly MandantConfigSpeichern$ = createEffect(() =>
    storeOperation(
      POST_MANDANT_CONFIG_SPEICHERN,
      MandantVerwaltungService,
      ({ mandantConfigRequest, optPayload }: PostMandantConfigSpeichernAction) => ({
        request: (service) => service.postMandantConfigSpeichern(mandantConfigRequest),
        success: (payload) =>
          new PostMandantConfigSpeichernErfolgreichAction(payload, mandantConfigRequest, optPayload),
        // Keeps the request with the error, so a handler still has the values that failed to save.
        failure: (error) => new PostMandantConfigSpeichernFehlerAction(error, mandantConfigRequest, optPayload),
      }),
    ),
  );
}
