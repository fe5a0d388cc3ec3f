// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN,
  type PostFunkprotokollMeldeartEntfernenAction,
  PostFunkprotokollMeldeartEntfernenErfolgreichAction,
  PostFunkprotokollMeldeartEntfernenFehlerAction,
} from './actions.command.funkprotokoll-meldeart-entfernen';

/**
 * Sends the request held in a POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN action through the command
 * service and reports the outcome as a success or failure action. Both outcomes carry the original
 * request, so a reducer can tell which entry was meant without keeping its own record of pending
 * calls.
 */
@Injectable()
export class VeranstaltungenFunkprotokollMeldeartEntfernenEffects {
  readonly FunkprotokollMeldeartEntfernen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_MELDEART_ENTFERNEN,
      FunkprotokollCommandService,
      ({ funkprotokollMeldeartRequest, optPayload }: PostFunkprotokollMeldeartEntfernenAction) => ({
        // Only describes the call; storeOperation receives this callback and supplies the service
        // instance for the class named above.
        request: (service) => service.postFunkprotokollMeldeartEntfernen(funkprotokollMeldeartRequest),
        success: (payload) =>
          new PostFunkprotokollMeldeartEntfernenErfolgreichAction(payload, funkprotokollMeldeartRequest, optPayload),
        failure: (error) =>
          new PostFunkprotokollMeldeartEntfernenFehlerAction(error, funkprotokollMeldeartRequest, optPayload),
      }),
    ),
  );
}
