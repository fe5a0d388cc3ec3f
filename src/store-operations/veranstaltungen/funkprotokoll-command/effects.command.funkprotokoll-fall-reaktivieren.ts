// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN,
  type PostFunkprotokollFallReaktivierenAction,
  PostFunkprotokollFallReaktivierenErfolgreichAction,
  PostFunkprotokollFallReaktivierenFehlerAction,
} from './actions.command.funkprotokoll-fall-reaktivieren';

/**
 * Carries a Funkprotokoll-Fall reaktivieren trigger to the command service and back into the store
 * as a result action. It keeps no state of its own: what the result needs is held by the callbacks
 * created for that action. It works once registered with the ngrx effects.
 */
@Injectable()
export class VeranstaltungenFunkprotokollFallReaktivierenEffects {
  readonly FunkprotokollFallReaktivieren$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_FALL_REAKTIVIEREN,
      FunkprotokollCommandService,
      ({ funkprotokollFallRequest, optPayload }: PostFunkprotokollFallReaktivierenAction) => ({
        request: (service) => service.postFunkprotokollFallReaktivieren(funkprotokollFallRequest),
        success: (payload) =>
          new PostFunkprotokollFallReaktivierenErfolgreichAction(payload, funkprotokollFallRequest, optPayload),
        // Returns the original request with the error, so the same Fall can be tried again from
        // this action.
        failure: (error) =>
          new PostFunkprotokollFallReaktivierenFehlerAction(error, funkprotokollFallRequest, optPayload),
      }),
    ),
  );
}
