// Generated from api/einlasskontrolle.yaml by "npm run generate".

import { Injectable } from '@angular/core';
import { createEffect } from '@ngrx/effects';
import { EinlasskontrolleSqlService } from 'clients/einlasskontrolle';
import { storeOperation } from 'vrek/store';
import {
  GET_STATISTIK_LISTE,
  type GetStatistikListeAction,
  GetStatistikListeErfolgreichAction,
  GetStatistikListeFehlerAction,
} from './actions.query.statistik-liste';

@Injectable()
export class EinlasskontrolleStatistikListeEffects {
  /**
   * Uses the same service class as the connection test but its own trigger string, so either
   * operation can be loaded without starting the other.
   */
  readonly StatistikListe$ = createEffect(() =>
    storeOperation(GET_STATISTIK_LISTE, EinlasskontrolleSqlService, ({ optPayload }: GetStatistikListeAction) => ({
      // Called with the service as argument; this class keeps no reference to it and holds no
      // state between loads.
      request: (service) => service.getStatistikListe(),
      // The response array goes into the action as it is, including when it is empty.
      success: (payload) => new GetStatistikListeErfolgreichAction(payload, optPayload),
      failure: (error) => new GetStatistikListeFehlerAction(error, optPayload),
    })),
  );
}
