// Generated from api/veranstaltungen.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { FunkprotokollQueryService } from 'clients/veranstaltungen';
import { storeOperation } from 'vrek/store';
import {
  GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN,
  type GetFunkprotokollBeendeteVeranstaltungenAction,
  GetFunkprotokollBeendeteVeranstaltungenErfolgreichAction,
  GetFunkprotokollBeendeteVeranstaltungenFehlerAction,
} from './actions.query.funkprotokoll-beendete-veranstaltungen';

/**
 * Answers the trigger for ended Veranstaltungen with a query service call and wraps the outcome in
 * a success or failure action. The field is initialised when Angular creates the class, so
 * listening is set up without any method being called.
 */
@Injectable()
export class VeranstaltungenFunkprotokollBeendeteVeranstaltungenEffects {
  readonly FunkprotokollBeendeteVeranstaltungen$ = createEffect(() =>
    storeOperation(
      GET_FUNKPROTOKOLL_BEENDETE_VERANSTALTUNGEN,
      FunkprotokollQueryService,
      ({ optPayload }: GetFunkprotokollBeendeteVeranstaltungenAction) => ({
        request: (service) => service.getFunkprotokollBeendeteVeranstaltungen(),
        success: (payload) => new GetFunkprotokollBeendeteVeranstaltungenErfolgreichAction(payload, optPayload),
        // Turning the error into an action lets reducers react to it; optPayload still tells the
        // caller which request failed.
        failure: (error) => new GetFunkprotokollBeendeteVeranstaltungenFehlerAction(error, optPayload),
      }),
    ),
  );
}
