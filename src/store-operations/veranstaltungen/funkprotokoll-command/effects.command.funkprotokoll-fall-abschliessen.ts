// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollCommandService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN,
  type PostFunkprotokollFallAbschliessenAction,
  PostFunkprotokollFallAbschliessenErfolgreichAction,
  PostFunkprotokollFallAbschliessenFehlerAction,
} from './actions.command.funkprotokoll-fall-abschliessen';

/**
 * Runs the Funkprotokoll-Fall abschliessen command for each trigger and reports the outcome to the
 * store. Request and optPayload are taken from the action once and shared by the callbacks, so the
 * result matches the trigger that caused it. The class acts only after registration with the ngrx
 * effects.
 */
@Injectable()
export class VeranstaltungenFunkprotokollFallAbschliessenEffects {
  readonly FunkprotokollFallAbschliessen$ = createEffect(() =>
    storeOperation(
      POST_FUNKPROTOKOLL_FALL_ABSCHLIESSEN,
      FunkprotokollCommandService,
      ({ funkprotokollFallRequest, optPayload }: PostFunkprotokollFallAbschliessenAction) => ({
        request: (service) => service.postFunkprotokollFallAbschliessen(funkprotokollFallRequest),
        // Passes optPayload third; in first place it would compile as payload and hide the
        // response.
        success: (payload) =>
          new PostFunkprotokollFallAbschliessenErfolgreichAction(payload, funkprotokollFallRequest, optPayload),
        failure: (error) =>
          new PostFunkprotokollFallAbschliessenFehlerAction(error, funkprotokollFallRequest, optPayload),
      }),
    ),
  );
}
