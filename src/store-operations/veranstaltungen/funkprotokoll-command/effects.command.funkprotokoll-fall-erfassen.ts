// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_FALL_ERFASSEN,
  type PostFunkprotokollFallErfassenAction,
  PostFunkprotokollFallErfassenErfolgreichAction,
  PostFunkprotokollFallErfassenFehlerAction,
} from './actions.command.funkprotokoll-fall-erfassen';

/**
 * Sends the request of a Funkprotokoll-Fall erfassen trigger to the command service and wraps the
 * reply in a result action. The service sees just the request; optPayload is handed from trigger
 * to result. Without registration with the ngrx effects the trigger changes state at most through
 * reducers.
 */
@Injectable()
export class VeranstaltungenFunkprotokollFallErfassenEffects {
  readonly FunkprotokollFallErfassen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_FALL_ERFASSEN,
      FunkprotokollCommandService,
      ({ funkprotokollFallRequest, optPayload }: PostFunkprotokollFallErfassenAction) => ({
        request: (service) => service.postFunkprotokollFallErfassen(funkprotokollFallRequest),
        success: (payload) =>
          new PostFunkprotokollFallErfassenErfolgreichAction(payload, funkprotokollFallRequest, optPayload),
        // Uses the same argument order as success, with the error in place of the response.
        failure: (error) => new PostFunkprotokollFallErfassenFehlerAction(error, funkprotokollFallRequest, optPayload),
      }),
    ),
  );
}
