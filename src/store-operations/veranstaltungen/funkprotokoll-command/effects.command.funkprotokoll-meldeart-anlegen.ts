// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_MELDEART_ANLEGEN,
  type PostFunkprotokollMeldeartAnlegenAction,
  PostFunkprotokollMeldeartAnlegenErfolgreichAction,
  PostFunkprotokollMeldeartAnlegenFehlerAction,
} from './actions.command.funkprotokoll-meldeart-anlegen';

/**
 * Connects the load trigger POST_FUNKPROTOKOLL_MELDEART_ANLEGEN to the command service and turns
 * the outcome into a success or failure action, which NgRx dispatches back to the store. The class
 * has no root provider, so the effect runs only where it is registered with NgRx effects.
 */
@Injectable()
export class VeranstaltungenFunkprotokollMeldeartAnlegenEffects {
  readonly FunkprotokollMeldeartAnlegen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_MELDEART_ANLEGEN,
      FunkprotokollCommandService,
      ({ funkprotokollMeldeartDatenRequest, optPayload }: PostFunkprotokollMeldeartAnlegenAction) => ({
        request: (service) => service.postFunkprotokollMeldeartAnlegen(funkprotokollMeldeartDatenRequest),
        // Request data and optPayload come from the triggering action, so a reducer can match the
        // response to what was submitted.
        success: (payload) =>
          new PostFunkprotokollMeldeartAnlegenErfolgreichAction(payload, funkprotokollMeldeartDatenRequest, optPayload),
        failure: (error) =>
          new PostFunkprotokollMeldeartAnlegenFehlerAction(error, funkprotokollMeldeartDatenRequest, optPayload),
      }),
    ),
  );
}
