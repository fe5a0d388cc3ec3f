// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_MELDEART_LISTE,
  type GetFunkprotokollMeldeartListeAction,
  GetFunkprotokollMeldeartListeErfolgreichAction,
  GetFunkprotokollMeldeartListeFehlerAction,
} from './actions.query.funkprotokoll-meldeart-liste';

/**
 * Connects the action asking for the Meldeart list to its service call and wraps the outcome in a
 * success or failure action. The request has no parameters, so optPayload is the sole value
 * carried over from the triggering action.
 */
@Injectable()
export class VeranstaltungenFunkprotokollMeldeartListeEffects {
  readonly FunkprotokollMeldeartListe$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_MELDEART_LISTE,
      FunkprotokollQueryService,
      ({ optPayload }: GetFunkprotokollMeldeartListeAction) => ({
        request: (service) => service.getFunkprotokollMeldeartListe(),
        // With no id in the result, optPayload is the one field by which a caller can tell its own
        // request from another.
        success: (payload) => new GetFunkprotokollMeldeartListeErfolgreichAction(payload, optPayload),
        failure: (error) => new GetFunkprotokollMeldeartListeFehlerAction(error, optPayload),
      }),
    ),
  );
}
