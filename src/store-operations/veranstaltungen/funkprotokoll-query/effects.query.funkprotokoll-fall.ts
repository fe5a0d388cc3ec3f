// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_FALL,
  type GetFunkprotokollFallAction,
  GetFunkprotokollFallErfolgreichAction,
  GetFunkprotokollFallFehlerAction,
} from './actions.query.funkprotokoll-fall';

/**
 * Loads one Fall through the query service and returns it, or the error, to the store together
 * with the two ids from the trigger.
 */
@Injectable()
export class VeranstaltungenFunkprotokollFallEffects {
  readonly FunkprotokollFall$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_FALL,
      FunkprotokollQueryService,
      ({ veranstaltung_id, fall_id, optPayload }: GetFunkprotokollFallAction) => ({
        request: (service) => service.getFunkprotokollFall(veranstaltung_id, fall_id),
        // The ids come from this trigger's own closure, so overlapping loads each report the pair
        // they were started with.
        success: (payload) => new GetFunkprotokollFallErfolgreichAction(payload, veranstaltung_id, fall_id, optPayload),
        failure: (error) => new GetFunkprotokollFallFehlerAction(error, veranstaltung_id, fall_id, optPayload),
      }),
    ),
  );
}
