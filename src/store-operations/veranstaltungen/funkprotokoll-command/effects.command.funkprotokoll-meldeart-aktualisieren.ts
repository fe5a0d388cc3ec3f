// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN,
  type PostFunkprotokollMeldeartAktualisierenAction,
  PostFunkprotokollMeldeartAktualisierenErfolgreichAction,
  PostFunkprotokollMeldeartAktualisierenFehlerAction,
} from './actions.command.funkprotokoll-meldeart-aktualisieren';

/**
 * Posts the data of a Funkprotokoll-Meldeart aktualisieren trigger and reports the outcome as an
 * action. Both outcomes carry the submitted data, so a reducer can apply the new values on success
 * or keep them for another try after a failure. The class needs registration with the ngrx
 * effects.
 */
@Injectable()
export class VeranstaltungenFunkprotokollMeldeartAktualisierenEffects {
  readonly FunkprotokollMeldeartAktualisieren$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_MELDEART_AKTUALISIEREN,
      FunkprotokollCommandService,
      ({ funkprotokollMeldeartDatenRequest, optPayload }: PostFunkprotokollMeldeartAktualisierenAction) => ({
        // Creating a Meldeart takes the same request type, so the method name alone makes this an
        // update.
        request: (service) => service.postFunkprotokollMeldeartAktualisieren(funkprotokollMeldeartDatenRequest),
        success: (payload) =>
          new PostFunkprotokollMeldeartAktualisierenErfolgreichAction(
            payload,
            funkprotokollMeldeartDatenRequest,
            optPayload,
          ),
        // optPayload is passed on as it came; if the trigger was built without it, the failure
        // action holds null.
        failure: (error) =>
          new PostFunkprotokollMeldeartAktualisierenFehlerAction(error, funkprotokollMeldeartDatenRequest, optPayload),
      }),
    ),
  );
}
