// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN,
  type PostFunkprotokollFallErinnerungSetzenAction,
  PostFunkprotokollFallErinnerungSetzenErfolgreichAction,
  PostFunkprotokollFallErinnerungSetzenFehlerAction,
} from './actions.command.funkprotokoll-fall-erinnerung-setzen';

/**
 * Handles the Funkprotokoll-Fall Erinnerung setzen trigger by posting its request and dispatching
 * the result. The function given to storeOperation builds three callbacks per action, all closing
 * over the same request and optPayload. The class has to be registered with the ngrx effects to be
 * active.
 */
@Injectable()
export class VeranstaltungenFunkprotokollFallErinnerungSetzenEffects {
  readonly FunkprotokollFallErinnerungSetzen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_FALL_ERINNERUNG_SETZEN,
      FunkprotokollCommandService,
      ({ funkprotokollFallRequest, optPayload }: PostFunkprotokollFallErinnerungSetzenAction) => ({
        // The Fall commands share one request type, so the compiler would not notice a call to a
        // sibling method here; constant, method and result classes must name the same operation.
        request: (service) => service.postFunkprotokollFallErinnerungSetzen(funkprotokollFallRequest),
        success: (payload) =>
          new PostFunkprotokollFallErinnerungSetzenErfolgreichAction(payload, funkprotokollFallRequest, optPayload),
        failure: (error) =>
          new PostFunkprotokollFallErinnerungSetzenFehlerAction(error, funkprotokollFallRequest, optPayload),
      }),
    ),
  );
}
