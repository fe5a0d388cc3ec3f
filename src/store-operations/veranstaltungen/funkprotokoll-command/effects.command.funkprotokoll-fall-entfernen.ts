// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_FALL_ENTFERNEN,
  type PostFunkprotokollFallEntfernenAction,
  PostFunkprotokollFallEntfernenErfolgreichAction,
  PostFunkprotokollFallEntfernenFehlerAction,
} from './actions.command.funkprotokoll-fall-entfernen';

/**
 * Posts the Funkprotokoll-Fall entfernen request of a trigger and answers with a success or
 * failure action. The trigger class is imported as a type only, so at runtime the link to it is
 * the string constant. Registration with the ngrx effects is required.
 */
@Injectable()
export class VeranstaltungenFunkprotokollFallEntfernenEffects {
  readonly FunkprotokollFallEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_FALL_ENTFERNEN,
      FunkprotokollCommandService,
      ({ funkprotokollFallRequest, optPayload }: PostFunkprotokollFallEntfernenAction) => ({
        request: (service) => service.postFunkprotokollFallEntfernen(funkprotokollFallRequest),
        // Adds the request to the response so that reducers know which Fall to drop.
        success: (payload) =>
          new PostFunkprotokollFallEntfernenErfolgreichAction(payload, funkprotokollFallRequest, optPayload),
        failure: (error) => new PostFunkprotokollFallEntfernenFehlerAction(error, funkprotokollFallRequest, optPayload),
      }),
    ),
  );
}
